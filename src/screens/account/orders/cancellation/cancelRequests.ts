import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource } from '@/core/http';
import { toast } from '@/core/toast';
import { change, type ChangeOutcome } from '@/session/changes';

import { cancellationDetails, cancellationResult, type ICancellation, type OrderHistoryEntry } from '../orderShapes';

export const CANCEL_FAILED = 'Something went wrong Please try again';
const CANCELLED = 'Your order is cancelled.';

/** The sheets that come before the confirmation. */
export async function fetchCancellationDetails(orderId: string) {
  const { isError, message, data } = await fetchResource(API_URL.INITIATE_ORDER_CANCEL + encodeURIComponent(orderId));
  const details = cancellationDetails(data);
  if (isError || !details) throw new Error(message || CANCEL_FAILED);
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
}

export async function cancelOrder(
  body: ICancelRequest,
  fetchOrders: () => Promise<readonly OrderHistoryEntry[]>,
): Promise<ICancelOutcome> {
  let result: ICancellation | undefined;
  /** Of a lost answer this is told: no result shows then, and the customer may have left the list. */
  let message: string | undefined = CANCELLED;
  let order: OrderHistoryEntry | undefined;
  const outcome = await change({
    what: `order ${body.orderNo}`,
    request: () => postResource(API_URL.CANCEL_ORDER, body),
    takeIn(answer) {
      result = cancellationResult(answer.data);
      message = answer.message;
      return answer.status === true;
    },
    async refetch() {
      order = (await fetchOrders()).find(({ orderId }) => orderId === body.orderNo);
    },
    isMade: () => order !== undefined && !order.cancellation?.eligible,
    failureText: CANCEL_FAILED,
    doneText: CANCELLED,
  });
  if (outcome === 'done') toast('success', message);
  return { outcome, result };
}
