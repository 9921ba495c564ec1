import { nextMoment } from '@/core/answers';
import { fetchResource, type IAnswer, type ICallOptions } from '@/core/http';
import { PERSONAL } from '@/core/http/queryClient';

/** A refusal is a failure, too: it doesn't take the place of the answer before it. */
export async function fetchAnswer(url: string, options: ICallOptions): Promise<IAnswer & { askedAt: number }> {
  const askedAt = nextMoment();
  const answer = await fetchResource(url, options);
  if (answer.isError === true) throw new Error(answer.message);
  return { ...answer, askedAt };
}

/** For all answers that widgets share. */
export const POLICY = { staleTime: 60_000, meta: PERSONAL } as const;
