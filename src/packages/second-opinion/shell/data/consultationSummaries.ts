import { address, filledText, list, needed, number, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

import { soCta } from '../soCta';
import { consultationPath, type Id } from './consultation';
import { getSO, required } from './soClient';

export const endSummary = record({ cta: soCta });

/** Where the customer goes when the session has ended. */
export const getConsultationEndSummary = async (consultationId: Id) => ({
  data: endSummary((await getSO(consultationPath(consultationId, '/end-summary'))).data) ?? {},
});

/** Amounts are in rupees. */
const paymentSummaryItem = record({
  billed_amount: number,
  pending_amount: number,
  platform_charge: number,
  session_charge: number,
  /** Milliseconds. */
  billed_duration: number,
  ctaAction: soCta,
});
export type ConsultPaymentSummaryItem = Shaped<typeof paymentSummaryItem>;

export const paymentSummary = list(paymentSummaryItem);

export const getConsultPaymentSummary = async (consultationId: Id) => ({
  data: required(paymentSummary((await getSO(consultationPath(consultationId, '/payment-summary'))).data)),
});

const prescribedProduct = record({ name: needed(filledText), image: address, instructions: text, price: number });
export type IPrescribedProduct = Shaped<typeof prescribedProduct>;

export const consultSummary = record({
  products: orElse(list(prescribedProduct), []),
  action: openRecord({ ...soCta.fields, headerText: filledText, buttonText: filledText }),
});
export type ConsultSummaryData = Shaped<typeof consultSummary>;

export const getConsultSummary = async (consultationId: Id) => ({
  data: consultSummary((await getSO(consultationPath(consultationId, '/summary'))).data) ?? { products: [] },
});
