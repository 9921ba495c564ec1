/*
 * Drives the login hook against a fake `fetch`, while the events it triggers are collected and
 * read back at the end. The first test follows one guest from seeing the login to being logged in,
 * the second feeds the hook a broken setting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';

import { useAppConfigStore } from '@/config/appConfig';
import { LoginStatus, useRawUserStore } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { useAuthDetails } from '.';

test('the source goes into the events alone, and only a guest is reported to see the login', async () => {
  const bodies: unknown[] = [];
  connectCore({
    fetch: async (input, init) => {
      bodies.push(await new Request(input, init).json());
      return Response.json({ data: { exists: true } });
    },
  });
  const { result } = await renderHook(useAuthDetails);
  result.current.actions.handleLoginSeen('Checkout');
  await act(() => result.current.actions.handleSendOtp('9000000000', 'Checkout'));
  // `handleSendOtp` hands only the number on to `sendOtp`, so 'Checkout' must not turn up in the
  // body.
  expect(bodies).toEqual([{ phoneNumber: '9000000000', resend: false, source: '' }]);
  expect(result.current.state.currentStatus).toBe(LoginStatus.OTP);

  await act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } }));
  // Logged in by now, so this call adds no second LOGIN event to the list below.
  result.current.actions.handleLoginSeen('Checkout');
  expect(await takeEvents()).toEqual([
    [EVENT_MAP.LOGIN, { Source: 'Checkout' }],
    [EVENT_MAP.OTP_SEEN, { Source: 'Checkout' }],
  ]);
});

test('a configured pattern that doesn’t compile locks nobody out', async () => {
  // A lone '[' opens a character class that never closes, and `new RegExp` throws on it.
  useAppConfigStore.getState().setAppConfig({ login: { mobileNumberPattern: '[' } });
  const { state } = (await renderHook(useAuthDetails)).result.current;
  expect('+91 9876543210').toMatch(new RegExp(state.mobileNumberPattern));
});
