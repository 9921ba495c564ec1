import { pick } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { showToast } from '@/core/toast';
import { useRawUserStore } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/** A product that is sold out, as far as the request tells of it. */
export interface IAwaitedProduct {
  urlKey?: string;
  name?: string;
  category?: string;
  subcategory?: string;
  source?: string;
  availableDays?: number | string | null;
}

/** Asks to be told when a product is back. A guest logs in first, and finds the request confirmed afterwards. */
export function useNotifyMe(product: IAwaitedProduct, confirmation: string): () => void {
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isWaitingForLogin = useRef(false);
  const request = pick(product, ['availableDays', 'urlKey', 'name', 'category', 'source', 'subcategory']);

  function confirm() {
    isWaitingForLogin.current = false;
    showToast({ type: 'good', text1: confirmation });
    analytics.trigger(EVENT_MAP.NOTIFY_ME_DONE, request);
  }
  const continueAfterLogin = useEffectEvent(() => {
    if (isWaitingForLogin.current) confirm();
  });
  useEffect(() => {
    if (isLoggedIn) continueAfterLogin();
  }, [isLoggedIn]);

  return function handleNotifyMe() {
    if (isLoggedIn) return confirm();
    isWaitingForLogin.current = true;
    navigate(SCREENS.AUTH, {
      signUpNavigationRoute: SCREENS.PRODUCT_PAGE,
      loginNavigationRoute: SCREENS.PRODUCT_PAGE,
      authParams: { urlKey: product.urlKey },
    });
    analytics.trigger(EVENT_MAP.NOTIFY_ME, request);
  };
}
