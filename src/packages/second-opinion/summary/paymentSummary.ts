import { noop } from 'es-toolkit';

import { completePayment, getConsultationById, type Id } from '../shell/data/consultation';
import {
  type ConsultPaymentSummaryItem,
  getConsultPaymentSummary,
  getConsultSummary,
} from '../shell/data/consultationSummaries';
import { wasRefused, required } from '../shell/data/soClient';
import { SO_STRINGS } from '../shell/strings';

export type PrescriptionStatus = 'pending' | 'done' | 'done_and_locked';

/** "15 min 30 sec" */
export function convertMillisecondsToTimeFormat(milliseconds = 0): string {
  const seconds = Math.floor(Math.max(0, milliseconds) / 1000);
  return `${Math.floor(seconds / 60)} min ${seconds % 60} sec`;
}

/** "₹637.2" is 637.2. */
export const getPendingAmount = (shown: string): number => Number(shown.replace('₹', ''));

const isOwed = ({ pending_amount = 0 }: ConsultPaymentSummaryItem) => pending_amount > 0;

/** `files` are the prescription's addresses, of either kind. */
export function getStatus(
  entry: ConsultPaymentSummaryItem,
  files: readonly (string | undefined)[],
): PrescriptionStatus {
  if (!files.some(Boolean)) return 'pending';
  return isOwed(entry) ? 'done_and_locked' : 'done';
}

const rupees = (amount = 0) => `₹${amount}`;

export function transformPaymentSummary(entry: ConsultPaymentSummaryItem) {
  const time = convertMillisecondsToTimeFormat(entry.billed_duration);
  return {
    amountPaid: rupees(entry.billed_amount),
    sessionCharge: rupees(entry.session_charge),
    platformCharge: rupees(entry.platform_charge),
    pendingAmount: isOwed(entry) ? rupees(entry.pending_amount) : '',
    paymentMethod: SO_STRINGS.appWallet,
    timeSpent: time,
    totalTime: time,
    doctorsDiscount: '',
    graceTime: '',
  };
}
export type ICharges = ReturnType<typeof transformPaymentSummary>;

const fetchEntry = async (consultationId: Id) => required((await getConsultPaymentSummary(consultationId)).data[0]);

/**
 * The amounts after an attempt to settle them. What is paid must never be asked for again: only the back end's own "no"
 * means that money is owed.
 */
async function settle(consultationId: Id, before: ConsultPaymentSummaryItem): Promise<ConsultPaymentSummaryItem> {
  const failure = await completePayment(consultationId).then(noop, (error: unknown) => error);
  // Also after a failure: only its answer may have been lost.
  const after = await fetchEntry(consultationId).catch(noop);
  if (failure === undefined) return after ?? { ...before, pending_amount: 0 };
  if (!wasRefused(failure) && (!after || isOwed(after))) throw failure;
  return after ?? before;
}

/** All that the summary shows. On the way it settles what is still open, if the wallet covers that. */
export async function fetchPaymentSummary(consultationId: Id) {
  const before = await fetchEntry(consultationId);
  const { products, action } = (await getConsultSummary(consultationId)).data;
  const {
    payment_status,
    prescriptionPdfUrl,
    prescription_urls = [],
  } = (await getConsultationById(consultationId)).data;
  const entry = payment_status === 'PARTIALLY_PAID' ? await settle(consultationId, before) : before;
  return {
    charges: transformPaymentSummary(entry),
    hasJustSettled: isOwed(before) && !isOwed(entry),
    chatId: String(consultationId),
    prescriptionPdfUrl,
    prescriptionUrl: prescription_urls[0],
    prescriptionStatus: getStatus(entry, [prescriptionPdfUrl, ...prescription_urls]),
    prescriptionAction: entry.ctaAction,
    prescribedProducts: products,
    prescribedProductsAction: action,
  };
}
export type PaymentSummaryDetails = Awaited<ReturnType<typeof fetchPaymentSummary>>;
