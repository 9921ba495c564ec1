import type { AxiosInstance } from 'axios';

import { createClient, type INativeCoreOptions } from './createClient';
import type { IAnswer, ICallOptions } from './types';

let core: (INativeCoreOptions & { client: AxiosInstance }) | undefined;

/** Called once at start, before any call. */
export function initializeNativeCore(options: INativeCoreOptions): void {
  core = { ...options, client: createClient(options) };
}

function initializedCore() {
  if (!core) throw new Error('initializeNativeCore must run before the first call.');
  return core;
}

async function call(method: string, url: string, options: ICallOptions = {}, data?: unknown): Promise<IAnswer> {
  const { client, watchCustomer } = initializedCore();
  const isAskerStillHere = watchCustomer();
  const request = { ...options, method, url, data, hasAskerLeft: () => !isAskerStillHere() };
  const response = await client.request<IAnswer | undefined>(request);
  return response.data ?? {};
}

// Each resolves to the back end's answer and rejects on any failure; `readFailure` tells what is known of one.
export const fetchResource = (url: string, options?: ICallOptions) => call('GET', url, options);
export const postResource = (url: string, body?: object, options?: ICallOptions) => call('POST', url, options, body);
export const putResource = (url: string, body?: object, options?: ICallOptions) => call('PUT', url, options, body);
export const patchResource = (url: string, body?: object, options?: ICallOptions) => call('PATCH', url, options, body);
export const deleteResource = (url: string, { data, ...options }: ICallOptions & { data?: object } = {}) =>
  call('DELETE', url, options, data);

/** Reports an event for code that knows no analytics service, such as the consultation package. */
export function analytics(eventName: string, properties: object = {}): void {
  initializedCore().pushAnalytics(eventName, properties);
}
