import { once } from 'es-toolkit';
import { create } from 'zustand';

import { whenCustomerLeaves } from '@/session/customer';

import type { StickyFooterData } from './shapes';

interface ITreatmentRecommendationsStore {
  /** Holds for the next report of the run, too. */
  discountClaimed: boolean;
  /** Of the report in view. */
  data: StickyFooterData | null;
  setDiscountClaimed: (value: boolean) => void;
  setData: (value: StickyFooterData | null) => void;
  resetData: () => void;
}

/** Where the recommendations and the report's footer meet. */
export const useTreatmentRecommendationsStore = create<ITreatmentRecommendationsStore>((set) => {
  const resetData = () => set({ data: null, discountClaimed: false });
  // From the first report on: the launch doesn't load this store.
  const forgetWithCustomer = once(() => whenCustomerLeaves(resetData));
  function keep(change: Partial<ITreatmentRecommendationsStore>): void {
    forgetWithCustomer();
    set(change);
  }
  return {
    discountClaimed: false,
    data: null,
    setDiscountClaimed: (discountClaimed) => keep({ discountClaimed }),
    setData: (data) => keep({ data }),
    resetData,
  };
});
