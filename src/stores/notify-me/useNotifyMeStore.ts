import { create } from 'zustand';

import { navigationRef } from '@/core/navigation/navigationRef';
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

/** Somebody wants to be told when a product is back. */
interface IWish {
  product: IAwaitedProduct;
  /** What thanks them for it. */
  confirmation: string;
}

/** A guest's wish. It isn't the card's to keep: pages drop their cards while the login covers them. */
const useNotifyMeStore = create<{ wish?: IWish }>(() => ({}));

export function confirmWish({ product, confirmation }: IWish): void {
  showToast({ type: 'good', text1: confirmation });
  analytics.trigger(EVENT_MAP.NOTIFY_ME_DONE, product);
}

const isLoginOpen = () => navigationRef.getRootState()?.routes.some(({ name }) => name === SCREENS.AUTH);

/** For a guest who has been sent to the login: confirmed when they log in, dropped when they turn back. */
export function keepWishUntilLogin(wish: IWish): void {
  const isWaiting = Boolean(useNotifyMeStore.getState().wish);
  useNotifyMeStore.setState({ wish });
  if (isWaiting) return;

  const stopWatchingUser = useRawUserStore.subscribe(({ user }) => {
    if (!user.isLoggedIn) return;
    const { wish: latest } = useNotifyMeStore.getState();
    forget();
    if (latest) confirmWish(latest);
  });
  const stopWatchingScreens = navigationRef.addListener('state', () => {
    if (!isLoginOpen()) forget();
  });
  function forget() {
    useNotifyMeStore.setState({ wish: undefined });
    stopWatchingUser();
    stopWatchingScreens();
  }
}
