/*
 * Works out what a method's row shows and pays. The functions hold no state and build on each
 * other: amountOf settles the amount, and the flags, the payment options and the button's label
 * all take it from there. A change to amountOf therefore moves the limit check, the label and the
 * charge together.
 */
import { anyRecord, anything, color, either, filledText, record, type Shaped, converted } from '@/core/shape';
import { PAYMENT_CONSTANT as CODE, type PayOptions } from '@/shared/payments/engine';
import { formatPrice } from '@/utils/prices';

import type { ISoloSectionProps } from './types';

/** What a row reads of its method beside the fields that all share. */
export const rowExtras = record({
  tag: filledText,
  linkTag: filledText,
  buttonText: filledText,
  otpScreenData: anything,
  modalData: anything,
  cardsState: anyRecord,
});

const warningRecord = record({ text: filledText, textColor: color, backgroundColor: color });
/**
 * A warning may come as a record or as bare text. The text is wrapped into a record without
 * colours, so that readers meet a single shape.
 */
export const rowWarning = either(
  warningRecord,
  converted(filledText, (text): Shaped<typeof warningRecord> => ({ text })),
);

type IRow = Pick<ISoloSectionProps, 'data' | 'group' | 'amount' | 'simplBnplData' | 'lazyPayData' | 'partialCodFlow'>;

const AT_THE_DOOR: readonly string[] = [CODE.CASH_ON_DELIVERY, CODE.PARTIAL_COD];

/** Whether nobody can pay this way just now. */
export const isRowClosed = ({ data, isPaymentLoading, isCodUnsure, partialCodFlow }: ISoloSectionProps): boolean =>
  isPaymentLoading || Boolean(isCodUnsure && (partialCodFlow || AT_THE_DOOR.includes(data.method)));

/**
 * A method's own amount goes before the page's, except for the WALLET type. With 500 on the page,
 * a method with 450 pays 450, and one with 0 or no amount pays 500.
 */
export const amountOf = ({ data, amount }: IRow) =>
  data.paymentType === 'WALLET' ? amount : data.paymentData?.amount || amount;

/**
 * The limit itself is enough: with a minimum of 1000, an amount of 999 is under it and 1000 is
 * not. Without a minimum the limit is 0, which no positive amount is under.
 */
export function rowFlags(row: IRow) {
  const { method, minAmountLimit = 0 } = row.data;
  const isLender = method === CODE.SIMPL || method === CODE.LAZYPAY;
  // Any method but Simpl reads LazyPay's link here. The flags below therefore check isLender as
  // well, or a card would show a balance line.
  const isLinked = Boolean(
    method === CODE.SIMPL ? row.simplBnplData?.isBnplWalletLinked : row.lazyPayData?.isLazyWalletLinked,
  );
  const showLinkTag = isLender && !isLinked;
  return {
    /** The button names its action in the place of the amount. */
    showButtonText: showLinkTag || method === CODE.SNAPMINT || method === CODE.PARTIAL_COD,
    showLinkTag,
    showBalance: isLender && isLinked,
    isUnderLimit: method === CODE.SIMPLPAYIN3 && Number(amountOf(row)) < minAmountLimit,
  };
}

/**
 * Section and partialCod come from where the row stands, not from the method's record, so the same
 * method pays differently in the partial payment sheet.
 */
export function payOptionsOf(row: IRow): PayOptions {
  const { method, paymentType, paymentPartner, paymentInfo, analytics } = row.data;
  const section = row.group?.section;
  const partialCod = row.partialCodFlow ?? false;
  return { amount: amountOf(row), method, paymentType, paymentPartner, paymentInfo, analytics, section, partialCod };
}

export const rupees = (amount: number | string = 0): string => `₹${formatPrice(Number(amount))}`;

const NEXT_STEPS: Readonly<Record<string, string>> = {
  [CODE.CARD]: 'Enter card details',
  [CODE.NET_BANKING]: 'Choose your bank',
  [CODE.NO_COST_EMI]: 'Choose your bank',
};

/**
 * The method's own buttonText counts only when showButtonText is set. An unlinked lender without
 * one gets "Link and pay" with the amount, while Snapmint and partial payment get "Continue".
 * After that come the caller's words for cash on delivery, the next step for methods with a form,
 * and "Pay" with the amount.
 */
export function buttonLabel(row: IRow, placeOrder: string): string {
  const { showButtonText, showLinkTag } = rowFlags(row);
  const { method } = row.data;
  const amount = rupees(amountOf(row));
  if (showButtonText) return rowExtras(row.data)?.buttonText ?? (showLinkTag ? `Link and pay ${amount}` : 'Continue');
  if (method === CODE.CASH_ON_DELIVERY) return placeOrder;
  return NEXT_STEPS[method] ?? `Pay ${amount}`;
}
