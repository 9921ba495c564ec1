import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource } from '@/core/http';
import { change, type ChangeOutcome } from '@/session/changes';

import { cancellationDetails, cancellationResult, type ICancellation, type OrderHistoryEntry } from '../orderShapes';

const NOT_STARTED = 'Something went wrong Please try again';

/** The sheets that come before the confirmation. */
export async function fetchCancellationDetails(orderId: string) {
  const { isError, message, data } = await fetchResource(API_URL.INITIATE_ORDER_CANCEL + encodeURIComponent(orderId));
  const details = cancellationDetails(data);
  if (isError || !details) throw new Error(message || NOT_STARTED);
  return details.responseTransformation;
}

interface ICancelRequest {
  orderNo: string;
  refundTo: string;
  note: string;
}

interface ICancelOutcome {
  outcome: ChangeOutcome;
  /** What the back end says of the cancelled order. */
  result?: ICancellation;
  /** The order has moved on, and there is nothing left to cancel. */
  isTooLate: boolean;
}

export async function cancelOrder(
  body: ICancelRequest,
  fetchOrders: () => Promise<readonly OrderHistoryEntry[]>,
): Promise<ICancelOutcome> {
  let result: ICancellation | undefined;
  let order: OrderHistoryEntry | undefined;
  const hasMovedOn = () => order !== undefined && !order.cancellation?.eligible;
  const outcome = await change({
    what: `order ${body.orderNo}`,
    request: () => postResource(API_URL.CANCEL_ORDER, body),
    takeIn({ status, data }) {
      result = cancellationResult(data);
      return status === true;
    },
    async refetch() {
      order = (await fetchOrders()).find(({ orderId }) => orderId === body.orderNo);
    },
    isMade: hasMovedOn,
    failureText: 'We could not cancel your order. Please try again.',
    unheardText: 'We got no answer. Please look at your orders before you try again.',
    doneText: 'Your order is cancelled.',
    isAnnounced: true,
  });
  return { outcome, result, isTooLate: outcome === 'refused' && hasMovedOn() };
}
