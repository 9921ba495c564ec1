/*
 * Runs the wallet and refetch hooks together under the real provider, with the requests mocked.
 * Each test queues its answers first, then triggers fetches inside act and looks at what the hooks
 * show. The cases cover the order in which answers arrive, logging out, a change of customer, and
 * use without a provider. The stores are shared between tests, so each one begins with a login.
 */
import { act, renderHook } from '@testing-library/react-native';

import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { fetchResource } from '@/core/http';
import { resetCustomer } from '@/session/customer';
import { useRawUserStore } from '@/session/user';

import {
  AppUtilitiesProvider,
  useAppUtilities,
  useClearDigitalWalletPoints,
  useDigitalWallet,
  useHomePageRefetch,
} from '.';
import { fetchWalletPoints } from '../wallet';

jest.mock('@/core/http/nativeCore');
jest.mock('@/core/errors/logError');

const logIn = (isLoggedIn: boolean) => act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } }));
/**
 * Serves one request; answers queued one after the other are used up in that order.
 */
const answerLate = (answer: Promise<object>) => jest.mocked(fetchResource).mockReturnValueOnce(answer);
const answer = (data: unknown) => answerLate(Promise.resolve({ data }));

const open = () =>
  renderHook(
    () => {
      // Mounted beside the readers, so that its effect clears the balance in the logout test.
      useClearDigitalWalletPoints();
      return { ...useDigitalWallet(), ...useHomePageRefetch(), utilities: useAppUtilities() };
    },
    { wrapper: AppUtilitiesProvider },
  );

beforeEach(async () => {
  // Sets the call counts back to zero, which the exact counts below rely on.
  jest.clearAllMocks();
  await logIn(true);
});

test.each<[string, Promise<object>, object]>([
  [
    'a balance',
    Promise.resolve({ data: { balance: 120, displayBalance: '1,20' } }),
    { balance: 120, displayBalance: '1,20' },
  ],
  ['a text alone', Promise.resolve({ data: { displayBalance: '0' } }), { balance: 0, displayBalance: '0' }],
  ['an answer without data', Promise.resolve({}), { balance: 0, displayBalance: '' }],
])('the wallet after %s, by one request', async (_, outcome, shown) => {
  const { result } = await open();
  // Gives every outcome a 5 to replace: an answer without data has to end at 0, not stay at 5.
  answer({ balance: 5, displayBalance: '5' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  answerLate(outcome);
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect(result.current).toMatchObject(shown);
  expect(fetchResource).toHaveBeenCalledTimes(2);
});

test('an order is paid with points of their own, which a failure leaves as they are', async () => {
  const { result } = await open();
  answer({ balance: 250 });
  await act(fetchWalletPoints);
  // An answer whose data is undefined is the failure here; the 250 from before has to survive it.
  answer(undefined);
  await act(fetchWalletPoints);
  // Goes to the balance on show, while the user's walletPoints stay at 250.
  answer({ balance: 300, displayBalance: '300' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect([useRawUserStore.getState().user.walletPoints, result.current.balance]).toEqual([250, 300]);
});

test('a balance that was asked for before a top-up doesn’t take it back when it comes late', async () => {
  const { result } = await open();
  // Taking the resolver out lets the test settle this first request after the second one.
  const { promise, resolve: deliver } = Promise.withResolvers<object>();
  answerLate(promise);
  await act(async () => result.current.fetchDigitalWalletPoints());
  answer({ balance: 1250, displayBalance: '₹1,250' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  // The older answer, 250, arrives last and must not replace the 1250.
  await act(async () => deliver({ data: { balance: 250, displayBalance: '₹250' } }));
  expect(result.current).toMatchObject({ balance: 1250, displayBalance: '₹1,250' });
});

test('a guest has no wallet, and what was left of one goes', async () => {
  const { result } = await open();
  answer({ balance: 120, displayBalance: '₹120' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  // With 120 left and nobody logged in, the clearing hook's condition turns true and its effect
  // empties the wallet.
  await logIn(false);
  expect(result.current).toMatchObject({ balance: 0, displayBalance: '' });
  // For a guest this is a noop, so the count stays at the one request made before.
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect(fetchResource).toHaveBeenCalledTimes(1);
});

test('nothing of a customer stays when another one follows, whose wallet a call of theirs leaves alone', async () => {
  const { result } = await open();
  const { promise, reject: endCall } = Promise.withResolvers<object>();
  // Stays open across the change of customer and is rejected at the very end.
  answerLate(promise);
  await act(() => {
    result.current.fetchDigitalWalletPoints();
    result.current.setHomeRefetch(true);
    result.current.utilities.actions.handleSetUtilities((utilities) => ({
      ...utilities,
      myProfile: { myProfileConfigHydration: false, tabs: ['Orders of Meera'] },
      pdpConfig: { enableOneClickCheckout: true },
    }));
  });
  expect(result.current.isRefetch).toBe(true);
  await act(resetCustomer);
  expect(result.current).toMatchObject({ balance: 0, isRefetch: false });
  expect(result.current.utilities).toMatchObject({
    myProfile: { tabs: null },
    pdpConfig: { enableOneClickCheckout: true },
  });

  answer({ balance: 5 });
  await act(async () => result.current.fetchDigitalWalletPoints());
  // The first customer's call fails after the second one's balance has come. If that failure
  // emptied the wallet, 0 would show instead of 5.
  await act(async () => endCall(new CustomerLeftError()));
  expect(result.current.balance).toBe(5);
});

test('outside the provider nothing happens', async () => {
  // No wrapper is given, so the context's default applies. The customer is logged in, which means
  // the noop comes from the default and not from the login check.
  const { result } = await renderHook(useDigitalWallet);
  result.current.fetchDigitalWalletPoints();
  expect(fetchResource).not.toHaveBeenCalled();
});
