import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

interface IPreferredPayment {
  /** The partner who takes the money. */
  readonly paymentMethod?: string;
  readonly paymentType?: string;
  /** The app or flavour: "gpay", "collect". */
  readonly paymentSubType?: string;
}

interface IPaymentEntry {
  readonly display?: { readonly title?: string; readonly icon?: string };
  readonly method?: string;
  readonly paymentPartner?: string;
  readonly paymentType?: string;
}

export interface IPaymentOrderData {
  /** Best first. */
  readonly preferredPayments?: readonly IPreferredPayment[];
  /** By the three fields of a preferred payment, joined by "_". */
  readonly paymentDetails?: Readonly<Record<string, IPaymentEntry>>;
  /** Why the request failed. */
  readonly error?: string;
}

interface IOneClickStore {
  /** Absent until the back end has been asked. */
  paymentOrderData?: IPaymentOrderData;
  /** The sheet is open. */
  showBuyNowBS: boolean;
  /** The customer may buy the product on show in one click. */
  isBuyNowEligible: boolean;
  setPaymentOrderData: (paymentOrderData?: IPaymentOrderData) => void;
  setShowBuyNowBS: (showBuyNowBS: boolean) => void;
  setIsBuyNowEligible: (isBuyNowEligible: boolean) => void;
}

/** What the product page and the sheet that buys in one click tell each other. */
export const useGetPaymentOptionsOneClickStore = create<IOneClickStore>((set) => ({
  showBuyNowBS: false,
  isBuyNowEligible: false,
  setPaymentOrderData: (paymentOrderData) => set({ paymentOrderData }),
  setShowBuyNowBS: (showBuyNowBS) => set({ showBuyNowBS }),
  setIsBuyNowEligible: (isBuyNowEligible) => set({ isBuyNowEligible }),
}));

/** Called at start: the next customer must not be offered the last one's way of paying. */
export function startOneClick(): void {
  const store = useGetPaymentOptionsOneClickStore;
  whenCustomerLeaves(() => store.setState(store.getInitialState(), true));
}
