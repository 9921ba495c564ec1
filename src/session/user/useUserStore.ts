import { pick } from 'es-toolkit';
import { useShallow } from 'zustand/react/shallow';

import { API_URL } from '@/config/apiUrl';
import { type IAnswer, readFailure, usePost } from '@/core/http';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { deleteUser, fetchUser, hydrateUser, logoutUser } from './account';
import { acceptUser, watchAsker } from './customerInForce';
import { resendOtp, sendOtp, verifyOtp } from './otpLogin';
import { useRawUserStore } from './useRawUserStore';

const NOT_SAVED = "We couldn't save your details. Please try again.";

const resetUser = () => useRawUserStore.getState().resetUser();

export function useUserStore() {
  const state = useRawUserStore(useShallow((store) => pick(store, ['currentLoginStatus', 'isUserHydration', 'user'])));
  const { mutate, isLoading, isError, data } = usePost({ url: API_URL.USER });

  /** Resolves to whether they are saved. If not, the customer has been told. */
  function updateUserDetails(fields: object): Promise<boolean> {
    const isAskerStillHere = watchAsker();
    return new Promise((resolve) => {
      function onError(error: unknown, reason = readFailure(error).answer?.message): void {
        apiErrorToastAndEvent({ error, showToast: true, toastMsg: reason || NOT_SAVED });
        resolve(false);
      }
      function onSuccess({ data: changed, isError: isRefused, message }: IAnswer): void {
        if (isRefused) return onError(new Error('The details were refused.'), message);
        void acceptUser(changed, { isAskerStillHere });
        resolve(true);
      }
      mutate(fields, { onSuccess, onError });
    });
  }

  return [
    { ...state, isUserDetailsUpdating: isLoading, isUserDetailsUpdatingError: isError || Boolean(data?.isError) },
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
