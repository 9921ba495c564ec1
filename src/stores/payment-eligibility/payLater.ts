import find from 'es-toolkit/compat/find';
import get from 'es-toolkit/compat/get';
import { Dimensions } from 'react-native';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource, type IAnswer, postResource } from '@/core/http';
import { textOf } from '@/lumo/src/utils/serverData';
import { getBundleId, getPlatformName, getVersion } from '@/platform/device';
import { useUserAttributesStore } from '@/session/attribution';
import { useRawUserStore } from '@/session/user';

import { useAppPresenceStore } from './useAppPresenceStore';
import { type EligibilityData, usePaymentEligibilityStore } from './usePaymentEligibilityStore';

/** Whether the lenders can tell how this customer may pay for the cart. */
export function shouldDoEligibilityCheck({
  isCartLoading,
  cart,
}: {
  isCartLoading: boolean;
  cart: { totalItems: number };
}): boolean {
  const { isUserHydration, user } = useRawUserStore.getState();
  const { cred } = useAppPresenceStore.getState();
  return !isUserHydration && user.isLoggedIn && cred.presenceChecked && !isCartLoading && cart.totalItems > 0;
}

/** By the phone the lenders judge the risk. */
function readDeviceParams() {
  const { manufacturer, model, totalMemory, totalDiskCapacity } = useUserAttributesStore.getState().deviceInfo;
  const { width, height } = Dimensions.get('window');
  return {
    deviceManufacturer: textOf(manufacturer),
    deviceModel: textOf(model),
    // No kit of ours tells the carrier.
    can: '',
    dres: `${width} x ${height}`,
    platform: getPlatformName(),
    amem: textOf(totalMemory) || '0',
    adisk: textOf(totalDiskCapacity) || '0',
    pav: getVersion(),
    pan: getBundleId(),
  };
}

/** Keeps what the answer's list of wallets tells. A failure is logged, and what was known stays. */
async function askForWallets(
  ask: () => Promise<IAnswer>,
  readWallets: (wallets: readonly Record<string, unknown>[]) => EligibilityData,
): Promise<void> {
  try {
    const { data } = await ask();
    const wallets: unknown = get(data, 'wallets');
    if (!Array.isArray(wallets)) throw new Error('The answer lists no wallets.');
    usePaymentEligibilityStore.getState().setEligibilityData(readWallets(wallets));
  } catch (error) {
    logError(error, { context: 'getSimplBnplEligibility' });
  }
}

/** What a payment by the customer's linked wallets needs. */
const getSimplBnplWalletList = (): Promise<void> =>
  askForWallets(
    () => fetchResource(API_URL.LIST_WALLET),
    (wallets) => {
      const simpl = find(wallets, { wallet_partner: 'SIMPL' });
      const lazyPay = find(wallets, { wallet_partner: 'LAZYPAY' });
      return {
        simplData: {
          simplDirectToken: simpl?.token,
          simplWalletId: simpl?.walletId,
          simplAuthToken: get(simpl, 'clientAuthToken.client_auth_token'),
        },
        lazyPayData: {
          isLazyWalletLinked: lazyPay?.linked,
          lazyPayWalletId: lazyPay?.walletId,
          lazyPayDirectToken: lazyPay?.token,
          lazyPayAuthToken: get(lazyPay, 'clientAuthToken.client_auth_token'),
        },
      };
    },
  );

/** Asks whether the customer may pay for the cart later. */
export const checkBnplEligibility = (): Promise<void> =>
  askForWallets(
    () => postResource(API_URL.WALLET_ELIGIBILITY, { deviceParams: readDeviceParams() }),
    (wallets) => {
      const simpl = find(wallets, { paymentMethod: 'SIMPL' });
      const lazyPay = find(wallets, { paymentMethod: 'LAZYPAY' });
      if (simpl?.isEligible === true || lazyPay?.isEligible === true) void getSimplBnplWalletList();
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
    },
  );
