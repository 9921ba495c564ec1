import { create } from 'zustand';

import { API_URL } from '@/config/apiUrl';
import { fetchResource } from '@/core/http';
import { address, anyRecord, flag, list, openRecord, orElse, record, type Shaped, text } from '@/core/shape';
import { checkIsLoggedIn } from '@/session/user';

const callout = record({ shouldShow: flag, image: address, primaryCallout: text, secondaryCallout: text });

/** What the payment page offers. The list of methods reads the sections, and the fields that aren't named here. */
export const paymentPage = openRecord({
  sections: orElse(list(anyRecord), []),
  walletData: anyRecord,
  paymentLoadingData: anyRecord,
  paymentFailedData: anyRecord,
  payOnlineBannerData: list(anyRecord),
  zeroOrderCallout: callout,
  securePaymentCallout: callout,
  preferredEnabled: orElse(flag, false),
  recommendedEnabled: orElse(flag, false),
  checkForCODEligibility: flag,
  /** Rewards can pay a part. */
  twidRewardsEnabled: flag,
  hideTwidIfWalletBalanceAvailable: flag,
});
export type IPaymentJson = Shaped<typeof paymentPage>;

interface IPaymentJsonStore {
  paymentJson: IPaymentJson | null;
  isFetchingPaymentJson: boolean;
  setPaymentJson: (update: { paymentJson: IPaymentJson | null }) => void;
  setIsFetchingPaymentJson: (isFetchingPaymentJson: boolean) => void;
  /** Also voids a fetch that is under way. */
  resetPaymentJsonData: () => void;
}

let underWay: Promise<IPaymentJson | null> | undefined;

export const usePaymentJsonStore = create<IPaymentJsonStore>((set) => ({
  paymentJson: null,
  isFetchingPaymentJson: false,
  setPaymentJson: ({ paymentJson }) => set({ paymentJson, isFetchingPaymentJson: false }),
  setIsFetchingPaymentJson: (isFetchingPaymentJson) => set({ isFetchingPaymentJson }),
  resetPaymentJsonData() {
    underWay = undefined;
    set({ paymentJson: null, isFetchingPaymentJson: false });
  },
}));

const { getState: store } = usePaymentJsonStore;

const askForPaymentPage = (): Promise<IPaymentJson | null> =>
  fetchResource(API_URL.ORDER_PAYMENTS_JSON).then(
    ({ isError, data }) => (isError ? null : (paymentPage(data) ?? null)),
    () => null,
  );

/** Fetches the record unless it is held, and resolves to whether it is then. Callers share one request. */
export async function getPaymentJsonData(): Promise<boolean> {
  if (store().paymentJson) return true;
  if (!checkIsLoggedIn()) return false;
  const request = (underWay ??= askForPaymentPage());
  store().setIsFetchingPaymentJson(true);
  const paymentJson = await request;
  if (request === underWay) {
    underWay = undefined;
    store().setPaymentJson({ paymentJson });
  }
  return store().paymentJson !== null;
}

const actions = { getPaymentJsonData, resetPaymentJsonData: store().resetPaymentJsonData };

export function usePaymentJson() {
  const { paymentJson, isFetchingPaymentJson } = usePaymentJsonStore();
  return [{ paymentJson, isFetchingPaymentJson }, actions] as const;
}
