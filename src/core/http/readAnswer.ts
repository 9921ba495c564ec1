import { isAxiosError } from 'axios';
import { isPlainObject } from 'es-toolkit';

import type { IAnswer, ICallRequest } from './types';

export function readAnswer(body: unknown): IAnswer | undefined {
  if (!isPlainObject(body)) return undefined;
  return { ...body, message: typeof body.message === 'string' ? body.message : undefined };
}

export interface IFailure {
  /** The error's own text, such as "Network Error". */
  message: string;
  /** The rest is there when the back end answered. */
  status?: number;
  answer?: IAnswer;
  request?: ICallRequest;
}

/** What a caught error tells about the call that failed. */
export function readFailure(error: unknown): IFailure {
  const message = error instanceof Error ? error.message : '';
  if (!isAxiosError(error) || !error.response) return { message };
  const { status, data, config } = error.response;
  return { message, status, answer: readAnswer(data), request: config };
}
