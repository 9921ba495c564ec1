import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { type IAppUtilities, useAppUtilities } from '@/stores/app-utilities';

import { fetchProfileMenu, profileMenu } from './profileMenu';

/** The customer's menu, fetched once. After a failure the next visit asks again, and `retry`. */
export function useMyProfileConfig() {
  const { myProfile, actions } = useAppUtilities();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isWanted = useIsFocused() && isLoggedIn && !myProfile.tabs?.length;

  async function load(): Promise<void> {
    if (myProfile.myProfileConfigHydration) return;
    const keep = (kept: IAppUtilities['myProfile']) =>
      actions.handleSetUtilities((utilities) => ({ ...utilities, myProfile: kept }));
    const isSameCustomer = watchCustomer();
    keep({ tabs: null, myProfileConfigHydration: true });
    const tabs = await fetchProfileMenu().catch(() => undefined);
    if (isSameCustomer()) keep({ tabs: tabs ?? [], myProfileConfigHydration: false });
  }
  const arrive = useEffectEvent(load);
  useEffect(() => {
    if (isWanted) void arrive();
  }, [isWanted]);

  return {
    tabs: profileMenu(myProfile)?.tabs,
    myProfileConfigHydration: myProfile.myProfileConfigHydration,
    // Kept empty after a failure.
    hasFailed: myProfile.tabs?.length === 0,
    retry: (): void => void load(),
  };
}
