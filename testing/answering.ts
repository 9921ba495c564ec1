import { createStandIn, type StandIn } from './standIn';

/** A stand-in whose answers pass through `rewrite`, with the path after "/portal/" that they are for. */
function standInThat(rewrite: (answer: Response, path: string) => Response): StandIn {
  const standIn = createStandIn();
  async function fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
    const request = new Request(input, init);
    const answer = await standIn.fetch(request);
    const rewritten = rewrite(answer, new URL(request.url).pathname.replace('/portal/', ''));
    // A connection that breaks does so amid the answer.
    if (rewritten !== answer) await answer.text();
    return rewritten;
  }
  return { ...standIn, fetch };
}

/** A stand-in that sends these records in place of its own. They may change meanwhile. */
export const standInAnswering = (records: Readonly<Record<string, unknown>>): StandIn =>
  standInThat((answer, path) =>
    answer.ok && Object.hasOwn(records, path)
      ? Response.json({ isError: false, status: true, data: records[path] })
      : answer,
  );

/** One that gives these whole answers, whatever it would say itself: refusals, or the steps of no real form. */
export const standInWith = (answers: Readonly<Record<string, object>>): StandIn =>
  standInThat((answer, path) => {
    const own = answers[path];
    return own ? Response.json({ isError: false, ...own }) : answer;
  });
