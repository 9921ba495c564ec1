import { pick } from 'es-toolkit';
import { useShallow } from 'zustand/react/shallow';

import { API_URL } from '@/config/apiUrl';
import { usePost } from '@/core/http';

import { deleteUser, fetchUser, hydrateUser, logoutUser } from './account';
import { acceptUser, watchAsker } from './customerInForce';
import { resendOtp, sendOtp, verifyOtp } from './otpLogin';
import { useRawUserStore } from './useRawUserStore';

const resetUser = () => useRawUserStore.getState().resetUser();

export function useUserStore() {
  const state = useRawUserStore(useShallow((store) => pick(store, ['currentLoginStatus', 'isUserHydration', 'user'])));
  const { mutate, isLoading, isError, data } = usePost({ url: API_URL.USER });

  function updateUserDetails(fields: object) {
    const isAskerStillHere = watchAsker();
    mutate(fields, {
      onSuccess({ data: changed, isError: isRefused }) {
        if (!isRefused) void acceptUser(changed, { isAskerStillHere });
      },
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
