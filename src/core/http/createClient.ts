import axios, { type AxiosAdapter, AxiosError, type AxiosInstance } from 'axios';
import { delay } from 'es-toolkit';
import { Platform } from 'react-native';

import { CustomerLeftError } from '../errors/CustomerLeftError';
import { isRefusal, readAnswer, readFailure } from './readAnswer';
import type { ICallRequest, ICallResponse } from './types';

export interface INativeCoreOptions {
  /** The address that calls without a host go to. */
  clientDomain: string;
  /** May take time. The call is sent as returned, or dropped for null. */
  requestInterceptor: (request: ICallRequest) => Promise<ICallRequest | null>;
  responseInterceptor: (response: ICallResponse) => Promise<ICallResponse>;
  /** Sees every failed call once, after its last try. The caller receives its rejection. */
  responseErrorInterceptor: (error: unknown) => Promise<never>;
  /** Called as a call begins. What it returns tells later whether that customer is still in force. */
  watchCustomer: () => () => boolean;
  /** Takes the errors that no caller sees. */
  errorLogger: (error: unknown, context?: Readonly<Record<string, unknown>>) => void;
  pushAnalytics: (eventName: string, properties: object) => void;
  /** Stands in for the network: tests and back ends in the same process. */
  fetch?: (input: URL | Request | string, init?: RequestInit) => Promise<Response>;
}

export class CallDroppedError extends Error {
  override name = 'CallDroppedError';

  constructor() {
    super('The request interceptor dropped the call.');
  }
}

/** A browser sets these itself, and logs an error when it is asked to. */
const HEADERS_OF_BROWSERS = ['Cookie', 'host'];
const PAUSE_BEFORE_RETRY = 1000;
/** In milliseconds. An iPhone gives up by itself, Android never does, and the customer would wait with it. */
export const LONGEST_CALL = 60_000;

/** Nothing is sent for a customer who has left, and nothing that comes for them is passed on. */
function requireAsker({ hasAskerLeft, outlivesCustomer }: ICallRequest): void {
  if (!outlivesCustomer && hasAskerLeft?.()) throw new CustomerLeftError();
}

/** In milliseconds. The phone's own side keeps the limit of a call, but may also stay silent for ever. */
const GRACE = 1000;

async function endInTime<T>(request: ICallRequest, answer: Promise<T>): Promise<T> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    const giveUp = () => reject(new AxiosError(request.timeoutErrorMessage, AxiosError.ETIMEDOUT, request));
    limit = setTimeout(giveUp, (request.timeout || LONGEST_CALL) + GRACE);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(limit);
  }
}

/** Tries below the interceptors, so that a call that works in the end has never failed for them. */
function createAdapter({ fetch, errorLogger }: INativeCoreOptions): AxiosAdapter {
  return async (request: ICallRequest) => {
    const send = axios.getAdapter(fetch ? 'fetch' : axios.defaults.adapter, request);
    for (let triesLeft = request.retry ?? 0; ; triesLeft--) {
      try {
        requireAsker(request);
        const response = await endInTime(request, send(request));
        requireAsker(request);
        return response;
      } catch (error) {
        requireAsker(request);
        // A refusal stays one, however often it is asked for.
        if (triesLeft <= 0 || isRefusal(readFailure(error))) throw error;
        errorLogger(error, { context: 'retry', triesLeft });
        await delay(PAUSE_BEFORE_RETRY);
      }
    }
  };
}

export function createClient(options: INativeCoreOptions): AxiosInstance {
  const client = axios.create({
    baseURL: options.clientDomain,
    timeout: LONGEST_CALL,
    timeoutErrorMessage: 'No answer in time, please try again',
    // The login travels in headers. In a browser the search for that cookie waits behind every render.
    withXSRFToken: false,
    adapter: createAdapter(options),
    env: options.fetch && { fetch: options.fetch },
    transformResponse: [axios.defaults.transformResponse ?? [], readAnswer].flat(),
  });
  client.interceptors.request.use(async (request) => {
    const accepted = await options.requestInterceptor(request);
    if (!accepted) throw new CallDroppedError();
    if (Platform.OS === 'web') accepted.headers.delete(HEADERS_OF_BROWSERS);
    return accepted;
  });
  client.interceptors.response.use(
    async (response) => {
      const accepted = await options.responseInterceptor(response);
      // The interceptor takes time, too.
      requireAsker(response.config);
      return accepted;
    },
    (error: unknown) =>
      error instanceof CustomerLeftError ? Promise.reject(error) : options.responseErrorInterceptor(error),
  );
  return client;
}
