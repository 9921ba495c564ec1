import { logError } from '@/core/errors/logError';
import { readFailure } from '@/core/http';
import { toast } from '@/core/toast';

import { recordOnAllAnalyticsSelective } from '../analytics';

/** For a failure that has no text for the customer. */
export const SORRY = 'Something went wrong. Please try again.';

/** A plain error is our own and may carry a text for the customer. Any other, such as the network's, speaks to us. */
export const ownTextOf = (error: unknown) => (error instanceof Error && error.name === 'Error' ? error.message : '');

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
  const statedReason = toastMsg || answer?.message;
  if (showToast) toast('warning', statedReason || ownTextOf(error) || SORRY);
  if (triggerAnalytics && event) {
    const properties = {
      api,
      errorCode: answer?.errorCode,
      errorName: answer?.message,
      errorToast: statedReason || message,
      errorStatusCode: status,
      ...analyticsData,
    };
    recordOnAllAnalyticsSelective(event, properties, { MIXPANEL: true });
  }
  logError(error);
}
