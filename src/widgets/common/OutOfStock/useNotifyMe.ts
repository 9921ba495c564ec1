import { pick } from 'es-toolkit';

import { navigate } from '@/core/navigation/navigationRef';
import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';
import { confirmWish, type IAwaitedProduct, keepWishUntilLogin } from '@/stores/notify-me';
import { analytics, EVENT_MAP } from '@/utils/analytics';

export type { IAwaitedProduct };

/** Asks to be told when a product is back. A guest logs in first, and finds the request confirmed afterwards. */
export function useNotifyMe(awaited: IAwaitedProduct, confirmation: string): () => void {
  return function handleNotifyMe() {
    const product = pick(awaited, ['availableDays', 'urlKey', 'name', 'category', 'source', 'subcategory']);
    if (checkIsLoggedIn()) return confirmWish({ product, confirmation });
    navigate(SCREENS.AUTH, {
      signUpNavigationRoute: SCREENS.PRODUCT_PAGE,
      loginNavigationRoute: SCREENS.PRODUCT_PAGE,
      authParams: { urlKey: product.urlKey },
    });
    keepWishUntilLogin({ product, confirmation });
    analytics.trigger(EVENT_MAP.NOTIFY_ME, product);
  };
}
