/*
 * Gives a view the customer's record together with the calls that log in, log out, refresh and
 * change it. Saving details goes through change, which is handed the request and the ways to take
 * in or check its answer. What the back end returns reaches the view through the store.
 */
import { isPlainObject, mapKeys, pick } from 'es-toolkit';
import isMatch from 'es-toolkit/compat/isMatch';
import { useState } from 'react';
import { useShallow } from 'zustand/react/shallow';

import { API_URL } from '@/config/apiUrl';
import { postResource } from '@/core/http';

import { change, LOOK_UP, useIsChanging } from '../changes';
import { deleteUser, fetchUser, hydrateUser, logoutUser } from './account';
import { acceptUser, watchAsker } from './customerInForce';
import { resendOtp, sendOtp, verifyOtp } from './otpLogin';
import { useRawUserStore } from './useRawUserStore';

const NOT_SAVED = "We couldn't save your details. Please try again.";

/** The back end takes a new address under another name than it tells it. */
const nameInRecord = (_: unknown, field: string) => (field === 'updatedEmail' ? 'email' : field);

/**
 * Empties only the store: tokens and stored records stay, unlike after endLogin.
 */
const resetUser = () => useRawUserStore.getState().resetUser();

export function useUserStore() {
  // pick builds a new object on each run, so useShallow has to compare its fields for the result
  // to count as unchanged.
  const state = useRawUserStore(useShallow((store) => pick(store, ['currentLoginStatus', 'isUserHydration', 'user'])));
  const isUserDetailsUpdating = useIsChanging('profile');
  const [isUserDetailsUpdatingError, setHasFailed] = useState(false);

  /** Resolves to whether they are saved. If not, the customer has been told. */
  async function updateUserDetails(fields: object): Promise<boolean> {
    // Taken before the request, so that an answer arriving after a change of customer can be told
    // apart.
    const isAskerStillHere = watchAsker();
    setHasFailed(false);
    const outcome = await change({
      what: 'profile',
      wish: { about: Object.keys(fields).join(), value: fields },
      request: () => postResource(API_URL.USER, fields),
      takeIn({ data }) {
        void acceptUser(data, { isAskerStillHere });
        return isPlainObject(data);
      },
      refetch: () => fetchUser({ ...LOOK_UP, showErrorToast: false }),
      // A changed updatedEmail is looked for under the record's email.
      isMade: () => isMatch(useRawUserStore.getState().user, mapKeys(fields, nameInRecord)),
      failureText: NOT_SAVED,
      doneText: 'Your details are saved.',
    });
    // An outcome other than these two and 'done' resolves to false without raising the flag.
    setHasFailed(outcome === 'refused' || outcome === 'lost');
    return outcome === 'done';
  }

  return [
    { ...state, isUserDetailsUpdating, isUserDetailsUpdatingError },
    {
      sendOtp,
      resendOtp,
      verifyOtp,
      fetchUser,
      updateUserDetails,
      hydrateUser,
      logoutUser,
      deleteUser,
      resetUser,
    },
  ] as const;
}
