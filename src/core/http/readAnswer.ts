import { isAxiosError } from 'axios';
import { isPlainObject } from 'es-toolkit';

import { CustomerLeftError } from '../errors/CustomerLeftError';
import type { IAnswer, ICallRequest } from './types';

export function readAnswer(body: unknown): IAnswer | undefined {
  if (!isPlainObject(body)) return undefined;
  return { ...body, message: typeof body.message === 'string' ? body.message : undefined };
}

export interface IFailure {
  /** The error's own text, such as "Network Error". */
  message: string;
  /** No failure, and nothing to tell: the call was that of a customer who has left. */
  hasCustomerLeft?: true;
  /** The rest is there when the back end answered. */
  status?: number;
  answer?: IAnswer;
  request?: ICallRequest;
}

/** Whether a request has gone out, and nobody can tell whether it was heard. */
export const isUnanswered = (error: unknown): boolean => isAxiosError(error) && !error.response;

const TIMED_OUT = 408;

/** Whether the back end has said no, and nothing was changed. One that has failed itself (5xx) has decided nothing. */
export const isRefusal = ({ status = 0 }: Pick<IFailure, 'status'>): boolean =>
  status >= 400 && status < 500 && status !== TIMED_OUT;

/** What a caught error tells about the call that failed. */
export function readFailure(error: unknown): IFailure {
  if (error instanceof CustomerLeftError) return { message: '', hasCustomerLeft: true };
  const message = error instanceof Error ? error.message : '';
  if (!isAxiosError(error) || !error.response) return { message };
  const { status, data, config } = error.response;
  return { message, status, answer: readAnswer(data), request: config };
}
