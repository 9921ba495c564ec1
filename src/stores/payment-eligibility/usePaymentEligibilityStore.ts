import { create } from 'zustand';

interface IPaymentEligibilityStore {
  /** Which ways to pay later the customer may use; null until asked. */
  eligibilityData: Readonly<Record<string, unknown>> | null;
  resetEligibilityData: () => void;
}

export const usePaymentEligibilityStore = create<IPaymentEligibilityStore>((set) => ({
  eligibilityData: null,
  resetEligibilityData: () => set({ eligibilityData: null }),
}));
