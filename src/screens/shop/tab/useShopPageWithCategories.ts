import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useRawUserStore } from '@/session/user';

import { type IShopChoice, keyOfChoice } from './shopChoice';
import { mergeTabData } from './tabs';
import { useLazyData } from './useLazyData';
import { getData, useShopScreenStore } from './useShopScreenStore';

export const shopPageDefaultState = { tabs: [], isLoading: false } as const;

/**
 * The shop's page for a choice. It loads whenever the screen comes into view, and when choice or customer change. What is
 * held for the choice shows meanwhile.
 */
export function useShopPageWithCategories(choice: IShopChoice) {
  const { data, heldChoice, askedAt, error, departures } = useShopScreenStore();
  const isFocused = useIsFocused();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const { lazyPageData, isLazyDataFetched } = useLazyData('shop');

  const reload = () => void getData({ ...choice, fullPage: true });
  const load = useEffectEvent(reload);
  const choiceKey = keyOfChoice(choice);
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, choiceKey, isLoggedIn, departures]);

  const tabs = mergeTabData({ tabs: data?.tabs, lazyTabData: lazyPageData?.tabs, isLazyDataFetched });
  const isOfChoice = !!heldChoice && keyOfChoice(heldChoice) === choiceKey;
  return [
    {
      askedAt,
      shopData: data && { ...data, tabs: tabs ?? shopPageDefaultState.tabs },
      // The products of an earlier choice never show, not even until the request has begun.
      isProductsLoading: !isOfChoice && !error,
      /** There is nothing to show for this choice. A reload that fails keeps what is held. */
      hasFailed: !!error && !isOfChoice,
    },
    { reload },
  ] as const;
}
