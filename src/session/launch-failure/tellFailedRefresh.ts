import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

/** For a customer who has pulled a page down and still sees the old one. */
export const tellFailedRefresh = (error: Error): void =>
  apiErrorToastAndEvent({
    error,
    showToast: true,
    toastMsg: 'We couldn’t refresh this page. Please check your connection and try again.',
  });
