import { API_URL } from '@/config/apiUrl';
import { anything, record } from '@/core/shape';
import { paymentSections } from '@/shared/payments/engine';
import { paymentFailedData } from '@/shared/payments/methods';
import { billingSummary } from '@/stores/cart';
import { useFetch } from '@/widgets/data';

export const walletPaymentJson = record({
  sections: paymentSections,
  paymentFailedData,
  /** The banners' own unit reads it. */
  payOnlineBannerData: anything,
  billingSummary,
});

/** The ways to pay a top-up. They and its bill depend on the amount, so each amount has its own answer. */
export function useWallet({
  amount,
  disableUseEffectCall = false,
}: {
  amount?: number;
  disableUseEffectCall?: boolean;
}) {
  const {
    data: answer,
    isPending,
    isFetching,
    refetch,
  } = useFetch({
    queryKey: `wallet-payments-${amount ?? 'any'}`,
    url: API_URL.WALLET_PAYMENTS_JSON,
    params: { requestAmount: amount },
    disabled: disableUseEffectCall,
    cacheTime: 0,
    showErrorToast: true,
  });
  const paymentJson = walletPaymentJson(answer?.data);
  return {
    state: { paymentJson, isLoading: isPending || (isFetching && !paymentJson) },
    action: { getPaymentMethods: () => void refetch() },
  };
}
