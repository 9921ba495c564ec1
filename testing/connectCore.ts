import { noop } from 'es-toolkit';

import { type INativeCoreOptions, initializeNativeCore } from '@/core/http';
import { resetCustomer, watchCustomer } from '@/session/customer';

// After a lost answer the app goes on looking for its end, and Jest would wait for that.
afterAll(() => void resetCustomer());

/** The app's HTTP core as a test wants it: without what the session adds to requests and answers, unless it is given. */
export const connectCore = (options: Partial<INativeCoreOptions>): void =>
  initializeNativeCore({
    clientDomain: 'http://stand.in/',
    requestInterceptor: async (request) => request,
    responseInterceptor: async (response) => response,
    responseErrorInterceptor: (error) => Promise.reject(error),
    watchCustomer,
    errorLogger: noop,
    pushAnalytics: noop,
    ...options,
  });
