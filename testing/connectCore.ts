import { noop } from 'es-toolkit';

import { initializeNativeCore } from '@/core/http';

import type { StandIn } from './standIn.ts';

/** The app's HTTP core in front of the stand-in, without what the session adds to requests and answers. */
export const connectCore = ({ fetch }: Pick<StandIn, 'fetch'>): void =>
  initializeNativeCore({
    clientDomain: 'http://stand.in/',
    requestInterceptor: async (request) => request,
    responseInterceptor: async (response) => response,
    responseErrorInterceptor: (error) => Promise.reject(error),
    errorLogger: noop,
    pushAnalytics: noop,
    fetch,
  });
