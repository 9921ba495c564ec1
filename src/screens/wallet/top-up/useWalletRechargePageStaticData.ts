import isEmpty from 'es-toolkit/compat/isEmpty';

import { API_URL } from '@/config/apiUrl';
import { useFetch } from '@/widgets/data';

import { topUpPage } from './pageShape';

/** Both top-up screens share the record, and it goes with the last of them. One that nobody has asked for yet is loading. */
export function useWalletRechargePageStaticData() {
  const {
    data: answer,
    isPending,
    refetch,
  } = useFetch({
    queryKey: 'wallet-recharge',
    url: API_URL.GET_DIGITAL_WALLET_JSON,
    disabled: true,
    cacheTime: 0,
  });
  const digitalWalletPageData = isEmpty(answer?.data) ? undefined : topUpPage(answer?.data);
  const getDigitalWalletJson = () => void refetch({ cancelRefetch: false });
  return [{ isLoading: isPending, digitalWalletPageData }, { getDigitalWalletJson }] as const;
}
