import { useEffect, useState } from 'react';

import { getTokens } from '@/core/storage/identifiers';
import { useRawUserStore } from '@/session/user';
import { getRecentPdpItemsAsString } from '@/stores/recent-products';

import { type IAuthTokens, NO_TOKENS } from './pageAddress';

interface IPageLogin {
  customerId: string;
  tokens: IAuthTokens;
  /** The keys of the products that the customer has looked at, joined by commas. */
  recentlyViewedPdps: string;
}

async function readLogin(customerId: string): Promise<IPageLogin> {
  const [{ jwtToken: jwt, refreshToken }, recentlyViewedPdps] = await Promise.all([
    getTokens(),
    getRecentPdpItemsAsString(),
  ]);
  return { customerId, tokens: jwt && refreshToken ? { jwt, refreshToken } : NO_TOKENS, recentlyViewedPdps };
}

/** What a page may learn of the customer. It is held only while they are logged in and the page is in front. */
export function usePageLogin(isFocused: boolean) {
  const isHydrating = useRawUserStore(({ isUserHydration, user }) => isUserHydration && !user.isLoggedIn);
  const customerId = useRawUserStore(({ user }) => (user.isLoggedIn ? user.id : undefined));
  const [held, setHeld] = useState<IPageLogin>();
  // Asking for the customer again later leaves the page as it is.
  const [isKnown, setIsKnown] = useState(!isHydrating);
  if (!isKnown && !isHydrating) setIsKnown(true);
  const readFor = isFocused && isKnown ? customerId : undefined;

  useEffect(() => {
    if (readFor === undefined) return undefined;
    let isWanted = true;
    void readLogin(readFor).then((read) => isWanted && setHeld(read));
    return () => {
      isWanted = false;
      setHeld(undefined);
    };
  }, [readFor]);

  const login = held?.customerId === readFor ? held : undefined;
  return {
    isTokenFetched: isKnown && (readFor === undefined || login !== undefined),
    tokens: login?.tokens ?? NO_TOKENS,
    recentlyViewedPdps: login?.recentlyViewedPdps ?? '',
    /** Changes with whom the page is loaded for. */
    visitor: login?.customerId ?? 'guest',
  };
}
