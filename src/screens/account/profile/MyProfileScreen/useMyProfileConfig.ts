import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { flag } from '@/core/shape';
import { watchCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';
import { type IAppUtilities, useAppUtilities } from '@/stores/app-utilities';

import { fetchProfileMenu, profileMenu } from './profileMenu';

/** The customer's menu, fetched once. After a failure the next visit asks again, and `retry`. */
export function useMyProfileConfig() {
  const { myProfile, actions } = useAppUtilities();
  const isLoggedIn = useRawUserStore(({ user }) => user.isLoggedIn);
  const isWanted = useIsFocused() && isLoggedIn && !myProfile.tabs;

  async function load(): Promise<void> {
    if (myProfile.myProfileConfigHydration) return;
    const keep = (kept: IAppUtilities['myProfile']) =>
      actions.handleSetUtilities((utilities) => ({ ...utilities, myProfile: kept }));
    const isSameCustomer = watchCustomer();
    keep({ tabs: null, myProfileConfigHydration: true });
    const tabs = (await fetchProfileMenu().catch(() => undefined)) ?? null;
    if (isSameCustomer()) keep({ tabs, myProfileConfigHydration: false, hasFailed: !tabs });
  }
  const arrive = useEffectEvent(load);
  useEffect(() => {
    if (isWanted) void arrive();
  }, [isWanted]);

  return {
    tabs: profileMenu(myProfile)?.tabs,
    myProfileConfigHydration: myProfile.myProfileConfigHydration,
    hasFailed: flag(myProfile.hasFailed),
    retry: (): void => void load(),
  };
}
