import { isUnanswered } from '@/core/http';
import {
  address,
  converted,
  either,
  filledText,
  flag,
  identifier,
  list,
  needed,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { soAction, soCta } from '../soCta';
import type { Id } from './consultation';
import { answerOf, getSO, postSO, required } from './soClient';

const priceOption = record({ title: text, subtitle: text, showAnimation: flag, default: flag, action: soCta });
export type IPriceOption = Shaped<typeof priceOption>;

export const paymentOptions = record({
  /** "priceOptions", or any other for the wallet's offer. */
  type: text,
  header: text,
  doctor: record({
    avatar: address,
    displayName: text,
    title: text,
    qualifications: either(
      text,
      converted(list(filledText), (all) => all.join(', ')),
    ),
  }),
  priceOptions: record({
    header: text,
    options: orElse(list(priceOption), []),
    helperSection: record({ text, icon: address }),
  }),
  walletOptions: record({ title: text, subtitle: text, image: address, amount: text, cta: soCta }),
});
export type IPaymentOptions = Shaped<typeof paymentOptions>;

interface IOfferQuestion {
  doctorId?: Id;
  patientId?: Id;
  language: string;
  category: string;
  source?: string;
}

export const getPaymentOptions = async (question: IOfferQuestion) => ({
  data: required(paymentOptions((await getSO('so/payment-options', question)).data)),
});

export const offerRefusal = record({ actionData: soCta, message: filledText });

const UNANSWERED = 'Something went wrong. Please check your connection and try again.';

/** What the back end has said with a failure of `getPaymentOptions`. Without an answer, the doctor isn't to blame. */
export const readOfferRefusal = (error: unknown): Shaped<typeof offerRefusal> =>
  offerRefusal(answerOf(error)?.data) ?? (isUnanswered(error) ? { message: UNANSWERED } : {});

/** Its other fields travel on to the doctor. */
export const booking = openRecord({
  consultationId: needed(identifier),
  doctorId: identifier,
  patientId: identifier,
  /** The chat user to log in as. */
  loginId: identifier,
  redirectAction: soAction,
});
export type IBooking = Shaped<typeof booking>;

/** Charges the wallet, so it is never tried again. */
export async function bookConsultation(
  doctorId: Id | undefined,
  patientId: Id | undefined,
  fixedPrice: unknown,
  role: unknown,
  source: string | undefined,
  extra: object,
) {
  const { data } = await postSO('so/consultations', { ...extra, doctorId, patientId, fixedPrice, role, source });
  return { data: required(booking(data)) };
}
