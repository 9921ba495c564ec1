import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, list, record, table, text } from '@/core/shape';
import { watchCustomer } from '@/session/customer';
import { type IPaymentOrderData, useGetPaymentOptionsOneClickStore } from '@/stores/one-click';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

export const preferredPaymentsAnswer = record({
  preferredPayments: list(record({ paymentMethod: text, paymentType: text, paymentSubType: text })),
  paymentDetails: table(
    record({ display: record({ title: text, icon: address }), method: text, paymentPartner: text, paymentType: text }),
  ),
});

async function fetchPreferredPayments(): Promise<IPaymentOrderData> {
  try {
    return preferredPaymentsAnswer((await fetchResource(API_URL.PAYMENT_ORDER)).data) ?? {};
  } catch (error) {
    apiErrorToastAndEvent({ error });
    return { error: error instanceof Error ? error.message : String(error) };
  }
}

/** Asks once for each customer, also when that fails. */
async function getPaymentOptions(): Promise<void> {
  const { paymentOrderData, setPaymentOrderData } = useGetPaymentOptionsOneClickStore.getState();
  if (paymentOrderData) return;
  const isStillTheirs = watchCustomer();
  const answer = await fetchPreferredPayments();
  if (isStillTheirs()) setPaymentOrderData(answer);
}

const operations = { getPaymentOptions };

export const useGetPaymentOptionsOneClick = () => operations;
