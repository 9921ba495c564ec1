import { Dimensions } from 'react-native';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, postResource } from '@/core/http';
import { filledText, flag, list, needed, number, orElse, record, text } from '@/core/shape';
import { getCarrierName } from '@/platform/carrier';
import { getBundleId, getPlatformName, getVersion } from '@/platform/device';
import { useUserAttributesStore } from '@/session/attribution';
import { LOOK_UP } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import { useAppPresenceStore } from './useAppPresenceStore';
import type { EligibilityData } from './usePaymentEligibilityStore';

/** What is to be paid for: the cart or, with the type "wallet", a top-up of `amount` rupees. */
export interface IPurchase {
  type?: string;
  amount?: number;
}

export const TOP_UP = 'wallet';

const describeTopUp = ({ type, amount = 0 }: IPurchase) => (type === TOP_UP ? { type, amount } : undefined);

const lender = record({
  paymentMethod: text,
  isEligible: flag,
  status: text,
  balance: number,
  isWalletLinked: flag,
  errorCode: text,
});
export const lendersAnswer = record({ wallets: orElse(list(lender), []) });

const linkedWallet = record({
  wallet_partner: text,
  token: text,
  walletId: text,
  linked: flag,
  clientAuthToken: record({ client_auth_token: text }),
});
export const walletsAnswer = record({ wallets: needed(list(linkedWallet)) });

export const credAnswer = record({
  eligible: record({ cred_checkout_mode: text, cred_subtext: text, cred_eligible: flag }),
});

const NO_WALLETS = 'The answer lists no wallets.';

/** By the phone the lenders judge the risk. */
async function readDeviceParams() {
  const { manufacturer, model, totalMemory, totalDiskCapacity } = useUserAttributesStore.getState().deviceInfo;
  const { width, height } = Dimensions.get('window');
  const carrier = await getCarrierName().catch((error: unknown) => {
    logError(error, { context: 'getSimplBnplData' });
    return '';
  });
  return {
    deviceManufacturer: text(manufacturer) ?? '',
    deviceModel: text(model) ?? '',
    can: carrier,
    dres: `${width} x ${height}`,
    platform: getPlatformName(),
    amem: filledText(totalMemory) ?? '0',
    adisk: filledText(totalDiskCapacity) ?? '0',
    pav: getVersion(),
    pan: getBundleId(),
  };
}

type PayLaterData = Omit<EligibilityData, 'credData'>;

/** Whether the customer may pay later. */
export async function askLenders(purchase: IPurchase): Promise<PayLaterData> {
  const body = { deviceParams: await readDeviceParams(), ...describeTopUp(purchase) };
  const { isError, data } = await postResource(API_URL.WALLET_ELIGIBILITY, body, LOOK_UP);
  const wallets = lendersAnswer(data)?.wallets;
  if (isError || !wallets) throw new Error(NO_WALLETS);
  const simpl = wallets.find(({ paymentMethod }) => paymentMethod === 'SIMPL');
  const lazyPay = wallets.find(({ paymentMethod }) => paymentMethod === 'LAZYPAY');
  return {
    simplData: {
      isSimplBnplEligible: simpl?.isEligible,
      simplBnplStatus: simpl?.status,
      simplBalance: simpl?.balance,
      isBnplWalletLinked: simpl?.isWalletLinked,
      simplErrorCode: simpl?.errorCode,
    },
    lazyPayData: {
      isLazyPayEligible: lazyPay?.isEligible,
      lazyPayStatus: lazyPay?.status,
      isLazyWalletLinked: lazyPay?.isWalletLinked,
      lazyPayErrorCode: lazyPay?.errorCode,
    },
  };
}

/** What a payment by the customer's linked wallets needs. */
export async function askForLinkedWallets(purchase: IPurchase): Promise<PayLaterData> {
  const { data } = await fetchResource(API_URL.LIST_WALLET, { params: describeTopUp(purchase) });
  const wallets = walletsAnswer(data)?.wallets;
  if (!wallets) throw new Error(NO_WALLETS);
  const simpl = wallets.find(({ wallet_partner }) => wallet_partner === 'SIMPL');
  const lazyPay = wallets.find(({ wallet_partner }) => wallet_partner === 'LAZYPAY');
  return {
    simplData: {
      simplDirectToken: simpl?.token,
      simplWalletId: simpl?.walletId,
      simplAuthToken: simpl?.clientAuthToken?.client_auth_token,
    },
    lazyPayData: {
      isLazyWalletLinked: lazyPay?.linked,
      lazyPayWalletId: lazyPay?.walletId,
      lazyPayDirectToken: lazyPay?.token,
      lazyPayAuthToken: lazyPay?.clientAuthToken?.client_auth_token,
    },
  };
}

type Presence = 'Y' | 'N';
let credRequest: { credAppPresent: Presence; isTheirs: () => boolean; answer: Promise<IAnswer> } | undefined;

/** A product's page asks for its sheet and for the payment page at the same moment: they share one request. */
async function shareCredRequest(credAppPresent: Presence): Promise<IAnswer> {
  if (credRequest?.credAppPresent !== credAppPresent || !credRequest.isTheirs()) {
    const answer = fetchResource(API_URL.CRED_ELIGIBILITY({ credAppPresent }), LOOK_UP);
    credRequest = { credAppPresent, isTheirs: watchCustomer(), answer };
  }
  const request = credRequest;
  try {
    return await request.answer;
  } finally {
    if (credRequest === request) credRequest = undefined;
  }
}

export async function askCred(): Promise<EligibilityData['credData']> {
  const { presenceChecked, isAppSupported } = useAppPresenceStore.getState().cred;
  const credAppPresent = presenceChecked && isAppSupported ? 'Y' : 'N';
  const { data } = await shareCredRequest(credAppPresent);
  const eligible = credAnswer(data)?.eligible;
  return {
    credMode: eligible?.cred_checkout_mode,
    credOfferText: eligible?.cred_subtext,
    credSubText: eligible?.cred_subtext,
    isCredEligible: eligible?.cred_eligible,
    isCredPresenceChecked: presenceChecked,
    isCredPresent: credAppPresent,
  };
}
