import { create } from 'zustand';

interface ICredData {
  credMode?: string;
  credOfferText?: string;
  credSubText?: string;
  isCredEligible?: boolean;
  isCredPresenceChecked?: boolean;
  isCredPresent?: 'Y' | 'N';
}

interface ISimplData {
  isSimplBnplEligible?: boolean;
  simplBnplStatus?: string;
  simplBalance?: number;
  isBnplWalletLinked?: boolean;
  simplErrorCode?: string;
  simplDirectToken?: string;
  simplWalletId?: string;
  simplAuthToken?: string;
}

interface ILazyPayData {
  isLazyPayEligible?: boolean;
  lazyPayStatus?: string;
  isLazyWalletLinked?: boolean;
  lazyPayErrorCode?: string;
  lazyPayWalletId?: string;
  lazyPayDirectToken?: string;
  lazyPayAuthToken?: string;
}

/** How the customer may pay, by who lends them the money. */
export interface EligibilityData {
  readonly credData: Readonly<ICredData>;
  readonly simplData: Readonly<ISimplData>;
  readonly lazyPayData: Readonly<ILazyPayData>;
}

interface IPaymentEligibility {
  /** Null until the back end has answered. */
  eligibilityData: EligibilityData | null;
  /** Both flags speak of the full check alone, which also asks CRED. One that failed has been made too. */
  hasEligibilityCallBeenMade: boolean;
  isEligibilityCallBeingMade: boolean;
  /** The lenders were asked about a top-up's amount, so their verdict says nothing of the cart. */
  isAboutTopUp: boolean;
}

interface IPaymentEligibilityStore extends IPaymentEligibility {
  /** Fields of each record are written over the current ones. */
  setEligibilityData: (data: Partial<EligibilityData>) => void;
  setIsEligibilityCallBeingMade: (isEligibilityCallBeingMade: boolean) => void;
  setHasEligibilityCallBeenMade: (hasEligibilityCallBeenMade: boolean) => void;
  /** Also voids the checks that are under way. */
  resetEligibilityData: () => void;
}

const UNKNOWN: IPaymentEligibility = {
  eligibilityData: null,
  hasEligibilityCallBeenMade: false,
  isEligibilityCallBeingMade: false,
  isAboutTopUp: false,
};

let resets = 0;

/** For whoever waits: tells afterwards whether this is still the checkout that asked. */
export function watchEligibility(): () => boolean {
  const before = resets;
  return () => resets === before;
}

export const usePaymentEligibilityStore = create<IPaymentEligibilityStore>((set) => ({
  ...UNKNOWN,
  setEligibilityData: ({ credData, simplData, lazyPayData }) =>
    set(({ eligibilityData: known }) => ({
      eligibilityData: {
        credData: { ...known?.credData, ...credData },
        simplData: { ...known?.simplData, ...simplData },
        lazyPayData: { ...known?.lazyPayData, ...lazyPayData },
      },
    })),
  setIsEligibilityCallBeingMade: (isEligibilityCallBeingMade) => set({ isEligibilityCallBeingMade }),
  setHasEligibilityCallBeenMade: (hasEligibilityCallBeenMade) => set({ hasEligibilityCallBeenMade }),
  resetEligibilityData() {
    resets += 1;
    set(UNKNOWN);
  },
}));
