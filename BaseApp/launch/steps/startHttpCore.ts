/*
 * Hands the HTTP core what it takes from the rest of the app: the brand's base URL, the session's
 * interceptors and customer watch, the error logger and the recorder for analytics.
 */
import { BRAND_CONFIG } from '@/config/brand';
import { logError } from '@/core/errors/logError';
import { initializeNativeCore } from '@/core/http';
import { watchCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { recordOnAllAnalytics } from '@/utils/analytics';

export function startHttpCore(): void {
  initializeNativeCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    watchCustomer,
    errorLogger: logError,
    pushAnalytics: recordOnAllAnalytics,
  });
}
