import { BRAND_CONFIG } from '@/config/brand';
import { fetchResource, type IAnswer, type ICallOptions, isRefusal, postResource, readFailure } from '@/core/http';

/** `soUrl('so/config')`. A value inside the path goes through `encoded` of `@/config/apiUrl`. */
export const soUrl = (path: string): string => BRAND_CONFIG.SO_CLIENT_DOMAIN + path;

const FAILURE_TEXT = 'Something went wrong, Please try later';

/** The back end has answered with status 200, and said no. */
class RefusalError extends Error {
  override name = 'RefusalError';

  constructor(readonly answer: IAnswer) {
    super(answer.message || FAILURE_TEXT);
  }
}

/** Rejects for an answer that says no, too. */
export async function accepted(call: Promise<IAnswer>): Promise<IAnswer> {
  const answer = await call;
  if (answer.isError || answer.status === false) throw new RefusalError(answer);
  return answer;
}

/** Only the back end's own "no" tells that nothing was changed, and nothing charged. */
export const wasRefused = (error: unknown): boolean => error instanceof RefusalError || isRefusal(readFailure(error));

/** What the back end has said with a failure, whatever its status. */
export const answerOf = (error: unknown): IAnswer | undefined =>
  error instanceof RefusalError ? error.answer : readFailure(error).answer;

export const getSO = (path: string, params?: object, options?: ICallOptions) =>
  accepted(fetchResource(soUrl(path), { ...options, params }));
export const postSO = (path: string, body: object) => accepted(postResource(soUrl(path), body));

/** For what a screen can't do without: a misfit is a failure. */
export function required<T>(value: T | undefined): T {
  if (value === undefined) throw new Error(FAILURE_TEXT);
  return value;
}

export interface ILoadError {
  message: string;
}

/** Ours, and not the network's, which would tell a customer nothing. */
const isOwn = (error: unknown) => error instanceof RefusalError || (error instanceof Error && error.name === 'Error');

/** In the back end's words, where it has sent any. */
export function toLoadError(error: unknown): ILoadError | undefined {
  if (!error) return undefined;
  const { answer, message } = readFailure(error);
  return { message: answer?.message || (isOwn(error) && message) || FAILURE_TEXT };
}
