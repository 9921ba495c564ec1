/*
 * Mounts the sync hook and changes the user store under it, then reads back the two records kept
 * for the next launch: the details without the refresh token, and the short one with the login
 * flags.
 */
import { act, renderHook } from '@testing-library/react-native';

import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { STORAGE_USER_KEY } from '@/session/launch-fetches';
import { useRawUserStore } from '@/session/user';

import { useUserSync } from './useUserSync';

test('the next launch knows the customer, once the back end has told who it is, but not the login', async () => {
  const { USER_DETAILS } = ProtectedStorageAsync.keys;
  const { updateUserStore } = useRawUserStore.getState();
  await renderHook(useUserSync);
  const customer = { id: '7', firstName: 'Asha', isLoggedIn: true, refreshToken: 'secret' };
  // The end of hydration alone doesn't tell who the customer is, so nothing may be stored yet.
  await act(() => updateUserStore({ isUserHydration: false }));
  expect(await ProtectedStorageAsync.getItem(USER_DETAILS)).toBe('');

  // Any user object other than the initial one counts as known, which sets off both writes.
  await act(() => updateUserStore({ user: customer }));
  const stored = await ProtectedStorageAsync.getItem(USER_DETAILS);
  expect(JSON.parse(stored)).toMatchObject({ id: '7', firstName: 'Asha' });
  expect(stored).not.toContain('secret');
  expect(JSON.parse(await ProtectedStorageAsync.getItem(STORAGE_USER_KEY))).toEqual({
    isLoggedIn: true,
    repeatUser: false,
  });
});
