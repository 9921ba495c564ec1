import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { toast } from '@/core/toast';

import { recordOnAllAnalyticsSelective } from '../analytics';

interface ICallFailure {
  error: unknown;
  /** The address that failed, for the event. */
  api?: string;
  /** Shown in place of the back end's message. */
  toastMsg?: string;
  showToast?: boolean;
  event?: string;
  triggerAnalytics?: boolean;
  analyticsData?: object;
}

/** Logs a failed call and, where asked for, tells the customer and the product analytics of it. */
export function apiErrorToastAndEvent({
  error,
  api = '',
  toastMsg = '',
  showToast = false,
  event = '',
  triggerAnalytics = false,
  analyticsData = {},
}: ICallFailure): void {
  const { answer, status, message, hasCustomerLeft } = readFailure(error);
  if (hasCustomerLeft) return;
  const errorToast = toastMsg || answer?.message || message;
  if (showToast) toast('warning', errorToast);
  if (triggerAnalytics && event) {
    const properties = {
      api,
      errorCode: answer?.errorCode,
      errorName: answer?.message,
      errorToast,
      errorStatusCode: status,
      ...analyticsData,
    };
    recordOnAllAnalyticsSelective(event, properties, { MIXPANEL: true });
  }
  logError(error);
}
