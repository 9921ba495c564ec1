/*
 * Renders the hook with `Linking` stubbed and checks which way out a press takes: a link to
 * another app or the chat inside this one. `askForChat` has to prepare the platform, both stores
 * and the chat spies before it renders, since the hook reads them while rendering and starts the
 * kit in an effect.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { GokwikCheckout } from '@/platform/payments/checkout-service';
import { userInitialState, useRawUserStore } from '@/session/user';

import { useContactSupportClick } from '.';

function watchLinks() {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  // An earlier spy may still be in place, so its calls are cleared before they are counted.
  return jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue();
}

afterEach(() => jest.restoreAllMocks());

// The unknown kind is pressed first and the whole list of calls is compared, so a link opened for
// it would fail the test.
test.each([
  ['WHATSAPP', /^whatsapp:/],
  ['EMAIL', /^mailto:/],
])('%s opens its app, and an unknown kind none', async (kind, link) => {
  const open = watchLinks();
  const { result } = await renderHook(useContactSupportClick);
  result.current.onContactSupportClick('FAX');
  result.current.onContactSupportClick(kind);
  await waitFor(() => expect(open.mock.calls).toEqual([[expect.stringMatching(link)]]));
});

/**
 * `unknown` lets a case put the text 'true' where the config has a boolean.
 */
const READY = { system: 'android', isEnabled: true as unknown, isLoggedIn: true, hasKit: true };

async function askForChat({ system, isEnabled, isLoggedIn, hasKit }: typeof READY) {
  jest.replaceProperty(Platform, 'OS', system as typeof Platform.OS);
  useAppConfigStore.setState({ appConfig: { isTellephantChatEnabled: isEnabled as boolean } });
  useRawUserStore.setState({ user: { ...userInitialState, isLoggedIn, phoneNumber: '9000000000' } });
  const [init, openChat] = [jest.spyOn(GokwikCheckout, 'init'), jest.spyOn(GokwikCheckout, 'openChat')];
  // Without a stubbed return the spy runs the real `openChat`, which is the `hasKit: false` case.
  if (hasKit) openChat.mockReturnValue();
  const open = watchLinks();
  const { result } = await renderHook(useContactSupportClick);
  result.current.onContactSupportClick('WHATSAPP');
  return { init, openChat, open };
}

test('the chat inside the app knows the customer, and takes the place of WhatsApp', async () => {
  const { init, openChat, open } = await askForChat(READY);
  await waitFor(() => expect(openChat).toHaveBeenCalledWith(true));
  expect(init.mock.calls).toEqual([[expect.any(String), '9000000000']]);
  expect(open).not.toHaveBeenCalled();
});

// Each row spoils one condition of `READY`. The text 'true' counts as off, because the hook
// compares with `=== true`.
test.each([{ system: 'ios' }, { isEnabled: 'true' }, { isLoggedIn: false }, { hasKit: false }])(
  'WhatsApp opens with %j',
  async (difference) => {
    const { open } = await askForChat({ ...READY, ...difference });
    await waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringMatching(/^whatsapp:/)));
  },
);
