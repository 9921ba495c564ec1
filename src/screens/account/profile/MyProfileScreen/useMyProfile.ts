import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useGenericActions } from '@/actions';
import { toast } from '@/core/toast';
import { getBuildNumber, getVersion } from '@/platform/device';
import { logoutUser, useRawUserStore } from '@/session/user';
import { useContactSupportClick } from '@/shared/account/useContactSupportClick';
import { useDigitalWallet } from '@/stores/app-utilities';
import { removeContactSyncData } from '@/stores/synced-contacts';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { useOneAtATime } from '@/utils/useOneAtATime';

import { fillEntry, type IProfileEntry } from './profileMenu';
import { useMyProfileConfig } from './useMyProfileConfig';

/** What the app holds of the customer is forgotten by the log-out itself, and only when it succeeds. */
function useLogout() {
  const { isBusy: isLoggingOut, attempt } = useOneAtATime();
  async function logOut(): Promise<void> {
    if (!(await logoutUser())) toast('warning', "We couldn't log you out. Please try again.");
  }
  return { isLoggingOut, logOut: () => attempt(logOut) };
}

export function useMyProfile() {
  const { tabs = [], myProfileConfigHydration, hasFailed, retry } = useMyProfileConfig();
  const { firstName, lastName, phoneNumber, isLoggedIn } = useRawUserStore(({ user }) => user);
  const { displayBalance, fetchDigitalWalletPoints } = useDigitalWallet();
  const { handleGenericAction } = useGenericActions();
  const { onContactSupportClick } = useContactSupportClick();
  const { isLoggingOut, logOut } = useLogout();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isLoggedIn) analytics.trigger(EVENT_MAP.MY_PROFILE_VIEWED);
  }, [isLoggedIn]);

  // An order or a refund may have changed the balance since the last visit.
  useEffect(() => {
    if (isFocused) fetchDigitalWalletPoints();
  }, [isFocused, fetchDigitalWalletPoints]);

  function handleScreenActions(actionName: string, params: IProfileEntry['actionData']): void {
    if (actionName === 'APP_NAV') handleGenericAction({ actionName, params });
    if (actionName === 'CONTACT_SUPPORT') onContactSupportClick('WHATSAPP');
  }

  const facts = { firstName, lastName, phoneNumber, walletPoints: displayBalance };
  return {
    state: {
      myProfileTabs: tabs.map((entry) => fillEntry(entry, facts)),
      appVersion: `v${getBuildNumber()} (${getVersion()})`,
      myProfileConfigHydration,
      hasFailed,
      isLoggingOut,
    },
    actions: { handleScreenActions, logOut, removeContactSyncData, retry },
  };
}
