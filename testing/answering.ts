import { createStandIn, type StandIn } from './standIn';

/** A stand-in that sends these records in place of its own, by the path after "/portal/". They may change meanwhile. */
export function standInAnswering(records: Readonly<Record<string, unknown>>): StandIn {
  const standIn = createStandIn();
  async function fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
    const request = new Request(input, init);
    const path = new URL(request.url).pathname.replace('/portal/', '');
    const data = records[path];
    const answer = await standIn.fetch(request);
    return answer.ok && Object.hasOwn(records, path) ? Response.json({ isError: false, status: true, data }) : answer;
  }
  return { ...standIn, fetch };
}
