/*
 * Decides which payment entries a customer is offered, from the entry itself and from facts about
 * the phone, the customer and the amount. A single entry passes when its shouldShow is set and the
 * rule for its method code holds; codes without a rule pass. The rows of a group go through the
 * same check one by one, after empty items are dropped.
 */
import compact from 'es-toolkit/compat/compact';

import { PAYMENT_CONSTANT as CODE, type PaymentMethodEntry } from '@/shared/payments/engine';
import type { EligibilityData } from '@/stores/payment-eligibility';

/** What decides which ways of paying this customer gets on this phone. */
export interface IEligibility {
  appPresenceCheck?: { isPhonePayPresent?: boolean; isGPayPresent?: boolean; isPaytmPresent?: boolean };
  isCredEligible?: boolean;
  simplBnplData?: EligibilityData['simplData'];
  lazyPayData?: EligibilityData['lazyPayData'];
  hideCod?: boolean;
  hidePartialCod?: boolean;
  /** What the page is paying. */
  parentAmount?: number | string;
}

// A missing amount or limit is NaN, which no comparison holds for.
const limit = (value?: number) => value || Number.NaN;
/**
 * Cuts the fraction and any trailing words: '3000.99' gives 3000, '50000 rupees' gives 50000. Text
 * without a leading number gives NaN, and so no limit.
 */
const wholeLimit = (value?: string) => limit(Number.parseInt(value ?? '', 10));

function isAllowed(data: PaymentMethodEntry, facts: IEligibility): boolean | undefined {
  const ownAmount = Number(data.paymentData?.amount);
  // An order's row may have its own price, so parentAmount counts only for other payment types.
  const amount = data.paymentType === 'ORDER' ? ownAmount : Number(facts.parentAmount);
  switch (data.method) {
    case CODE.PHONEPE_GOKWIK:
    case CODE.PHONEPE_JUSPAY:
      return facts.appPresenceCheck?.isPhonePayPresent;
    case CODE.GPAY_GOKWIK:
    case CODE.GPAY_JUSPAY:
      return facts.appPresenceCheck?.isGPayPresent;
    case CODE.PAYTM_GOKWIK:
    case CODE.PAYTM_JUSPAY:
      return facts.appPresenceCheck?.isPaytmPresent;
    case CODE.CRED:
      return facts.isCredEligible;
    case CODE.SIMPLPAYIN3:
      // Both ends are allowed: with limits 1000 and 5000, 1000 and 5000 pass and 999 fails. The
      // negated form lets a NaN limit through.
      return !(amount < limit(data.minAmountLimit) || amount > limit(data.maxAmountLimit));
    case CODE.SIMPL: {
      const { isSimplBnplEligible, simplBalance } = facts.simplBnplData ?? {};
      // A balance of zero or none doesn't exclude the row; a balance of 500 does for an amount of
      // 600.
      return isSimplBnplEligible && (!simplBalance || simplBalance >= ownAmount);
    }
    case CODE.LAZYPAY:
      return facts.lazyPayData?.isLazyPayEligible;
    case CODE.CASH_ON_DELIVERY:
      return !facts.hideCod;
    case CODE.PARTIAL_COD:
      return !facts.hidePartialCod;
    case CODE.NO_COST_EMI:
    case CODE.SNAPMINT:
      // Here the ends themselves are refused: with a minimum of 3000, 3000 fails and 3000.5
      // passes.
      return !(amount <= wholeLimit(data.emi?.minimumAmount) || amount >= wholeLimit(data.emi?.maximumAmount));
    default:
      return true;
  }
}

export const isValidMethod = ({ data, ...facts }: IEligibility & { data: PaymentMethodEntry }): boolean =>
  Boolean(data.shouldShow && isAllowed(data, facts));

export const filterMethodsOfCompoundSection = ({
  methods,
  ...facts
}: IEligibility & { methods?: readonly PaymentMethodEntry[] }): PaymentMethodEntry[] =>
  compact(methods).filter((data) => isValidMethod({ ...facts, data }));
