import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

import type { CartRecord } from '../cart';

export interface IPreferredPayment {
  /** The partner who takes the money. */
  readonly paymentMethod?: string;
  readonly paymentType?: string;
  /** The app or flavour: "gpay", "collect". */
  readonly paymentSubType?: string;
}

export interface IPaymentEntry {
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

/** The product that the sheet is for, on its way into the cart. */
export interface IAddition {
  readonly sku: string;
  readonly outcome: 'pending' | 'added' | 'failed';
}

interface IOneClickStore {
  /** The latest one. */
  addition?: IAddition;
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

/** And nothing else, but for what comes free. */
export function holdsOnePieceOf(
  sku: string,
  { products, byokProducts }: Pick<CartRecord, 'products' | 'byokProducts'>,
) {
  const [line, ...others] = [...products, ...(byokProducts?.products ?? [])].filter(({ freeProduct }) => !freeProduct);
  return others.length === 0 && line?.item.sku === sku && line.quantity === 1;
}

/** Tells the sheet which product it is for and, later, whether that got into the cart. */
export function followAddition(sku: string, isAdded: Promise<boolean>): void {
  const { getState, setState } = useGetPaymentOptionsOneClickStore;
  const addition: IAddition = { sku, outcome: 'pending' };
  setState({ addition });
  void isAdded.then((isDone) => {
    if (getState().addition === addition) setState({ addition: { sku, outcome: isDone ? 'added' : 'failed' } });
  });
}

/** Called at start: the next customer must not be offered the last one's way of paying. */
export function startOneClick(): void {
  const store = useGetPaymentOptionsOneClickStore;
  whenCustomerLeaves(() => store.setState(store.getInitialState(), true));
}
