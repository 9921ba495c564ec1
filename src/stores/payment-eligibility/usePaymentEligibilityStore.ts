import { create } from 'zustand';

type Fields = Readonly<Record<string, unknown>>;

/** How the customer may pay, by who lends them the money. */
export type EligibilityData = Readonly<Partial<Record<'credData' | 'simplData' | 'lazyPayData', Fields>>>;

interface IPaymentEligibility {
  /** Null until the back end has been asked. */
  eligibilityData: EligibilityData | null;
  hasEligibilityCallBeenMade: boolean;
  isEligibilityCallBeingMade: boolean;
}

interface IPaymentEligibilityStore extends IPaymentEligibility {
  /** Fields of each record are written over the current ones. */
  setEligibilityData: (data: EligibilityData) => void;
  resetEligibilityData: () => void;
}

const UNKNOWN: IPaymentEligibility = {
  eligibilityData: null,
  hasEligibilityCallBeenMade: false,
  isEligibilityCallBeingMade: false,
};

export const usePaymentEligibilityStore = create<IPaymentEligibilityStore>((set) => ({
  ...UNKNOWN,
  setEligibilityData: ({ credData, simplData, lazyPayData }) =>
    set(({ eligibilityData: known }) => ({
      eligibilityData: {
        credData: { ...known?.credData, ...credData },
        simplData: { ...known?.simplData, ...simplData },
        lazyPayData: { ...known?.lazyPayData, ...lazyPayData },
      },
      hasEligibilityCallBeenMade: true,
      isEligibilityCallBeingMade: false,
    })),
  resetEligibilityData: () => set(UNKNOWN),
}));
