import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource, readFailure } from '@/core/http';

import { cancellation, cancellationDetails, type ICancellation } from '../orderShapes';

/** The sheets that come before the confirmation. */
export async function fetchCancellationDetails(orderId: string) {
  const { isError, message, data } = await fetchResource(API_URL.INITIATE_ORDER_CANCEL + encodeURIComponent(orderId));
  const details = cancellationDetails(data);
  if (isError || !details) throw new Error(message || 'The answer holds no details of the cancellation.');
  return details.responseTransformation;
}

interface ICancelOutcome {
  isAccepted: boolean;
  message?: string;
  result?: ICancellation;
}

/** Rejects only when the back end has said nothing about it. */
export async function postCancellation(body: {
  orderNo: string;
  refundTo: string;
  note: string;
}): Promise<ICancelOutcome> {
  try {
    const { status, message, data } = await postResource(API_URL.CANCEL_ORDER, body);
    return { isAccepted: status === true, message, result: cancellation(data) };
  } catch (error) {
    const message = readFailure(error).answer?.message;
    if (!message) throw error;
    return { isAccepted: false, message };
  }
}
