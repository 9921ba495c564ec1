import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useCoreContext } from '@/core/coreContext';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { useRawUserStore } from '@/session/user';

import { GO_BACK, useActions } from '../shell/useActions';

const LOGIN = { actionName: 'APP_NAV', params: pathTo(SCREENS.AUTH, { shouldSkipSignUpOrLoginNavigation: true }) };

/** A guest gets the login. One who backs out of it leaves this screen too. */
export function useLoginOrLeave(): void {
  // A message of the doctor's may open the app here, before it knows who the customer is.
  const isLoginRead = useRawUserStore(({ isUserHydration }) => !isUserHydration);
  const isGuest = !useCoreContext().user.id && isLoginRead;
  const isFocused = useIsFocused();
  const { genericActionHandler } = useActions();
  const hasAsked = useRef(false);

  const meetGuest = useEffectEvent(() => {
    genericActionHandler(hasAsked.current ? GO_BACK : LOGIN);
    hasAsked.current = true;
  });
  useEffect(() => {
    if (!isGuest) hasAsked.current = false;
    else if (isFocused) meetGuest();
  }, [isGuest, isFocused]);
}
