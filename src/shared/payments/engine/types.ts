import type { EligibilityData } from '@/stores/payment-eligibility';

import type { ISetback } from './run/setback';

/** What a row, a form or a sheet knows of the payment that the customer asks for. */
export interface PayOptions {
  /** Without it, and without the hook's, the back end charges what the cart costs. */
  amount?: number | string;
  /** The code of the way of paying. */
  method?: string;
  /** "WALLET" for a top-up, else an order. */
  paymentType?: string;
  paymentPartner?: string;
  /** Goes to the back end as it is. */
  paymentInfo?: Readonly<Record<string, unknown>>;
  /** Net banking: `value` is the gateway's code of the bank. */
  selectedBank?: { readonly value?: string } | '';
  /** Other names for the events. */
  analytics?: { readonly methodType?: string; readonly method?: string };
  /** The code of the group that holds the row. */
  section?: string;
  /** This is the part that is paid ahead of a cash on delivery. */
  partialCod?: boolean;

  /** The saved card, with the code that the customer has typed. */
  cardData?: { readonly card_token?: string; readonly card_brand?: string; readonly cvv?: string };
  isSavedCard?: boolean;
  savedCardsCount?: number;
  /** Save the new card. */
  tokenize?: boolean;
  name?: string;
  cardNumber?: string;
  /** "MM/YY". */
  expiryDate?: string;
  cvv?: string;

  isEmi?: boolean;
  emiType?: string;
  cardType?: string;
  emiBank?: string;
  emiTenure?: number | string;
  emiOfferId?: string;
}

/** Resolves when the payment has been handed over or given up. The outcome comes by the hook's callbacks and state. */
export type OnPay = (options: PayOptions, source?: string) => Promise<void>;

export interface PaymentResult {
  order_id: string;
  amount?: number;
  /** What a top-up earns on top. */
  bonusAmount?: number;
  status: string;
}

export interface IPaymentOptions {
  /** `amount` is what was paid. */
  onSuccess?: (result: PaymentResult, amount: number) => void;
  /** The customer has dismissed the failure. */
  onFailure?: () => void;
  /** What a call that names no sum pays. */
  amount?: number;
  credData?: EligibilityData['credData'];
  simplBnplData?: EligibilityData['simplData'];
  lazyPayData?: EligibilityData['lazyPayData'];
  /** The waiting screen's texts. Without them: those of the order's payment page. */
  paymentLoadingData?: Readonly<Record<string, unknown>>;
}

export interface IPaymentHook {
  state: {
    /** The failure modal is due. */
    isPaymentError: boolean;
    /** The latest, whose `setbackTexts` the modal reads. */
    setback?: ISetback;
    isPaymentLoading: boolean;
    /** Of the latest pay call. */
    amount: PayOptions['amount'];
  };
  actions: {
    onPay: OnPay;
    /** True raises the modal for the latest payment, also for one that another screen has started. */
    handleSetPaymentError: (isPaymentError: boolean) => void;
    /** The owner's `onFailure`, for the failure modal. */
    handleFailure: () => void;
  };
}

/** What the gateway knows of a card by its first six digits. */
export interface ICardRange {
  brand: string;
  country: string;
  /** The issuer's name. */
  bank?: string;
}
