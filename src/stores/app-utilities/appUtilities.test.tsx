import { act, renderHook } from '@testing-library/react-native';

import { API_URL } from '@/config/apiUrl';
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

jest.mock('@/core/http/nativeCore');
jest.mock('@/core/errors/logError');

const logIn = (isLoggedIn: boolean) => act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn } }));
/** The points that count, and how they read, are asked for at once. */
const answerLate = (answer: Promise<object>) =>
  jest.mocked(fetchResource).mockReturnValueOnce(answer).mockReturnValueOnce(answer);
const answer = (data: unknown) => answerLate(Promise.resolve({ data }));

const open = () =>
  renderHook(
    () => {
      useClearDigitalWalletPoints();
      return { ...useDigitalWallet(), ...useHomePageRefetch(), utilities: useAppUtilities() };
    },
    { wrapper: AppUtilitiesProvider },
  );

beforeEach(async () => {
  jest.clearAllMocks();
  await logIn(true);
});

const walletPoints = () => useRawUserStore.getState().user.walletPoints;

test.each<[string, unknown, [number, string]]>([
  ['a balance', { balance: 120, displayBalance: '₹120' }, [120, '₹120']],
  ['a text alone', { displayBalance: '₹0' }, [0, '₹0']],
  ['a failure', undefined, [5, '₹5']],
])('the wallet after %s is the same for all', async (_, data, [balance, displayBalance]) => {
  const { result } = await open();
  answer({ balance: 5, displayBalance: '₹5' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  answer(data);
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect(result.current).toMatchObject({ balance, displayBalance });
  expect(walletPoints()).toBe(balance);
});

test('an order is paid with the points of their own address, however the wallet is shown', async () => {
  const { result } = await open();
  jest.mocked(fetchResource).mockImplementation(async (address) => ({
    data: { balance: address === API_URL.WALLET_POINTS ? 250 : 300, displayBalance: '₹300' },
  }));
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect([walletPoints(), result.current.displayBalance]).toEqual([250, '250']);
  jest.mocked(fetchResource).mockReset();
});

test('a balance that was asked for before a top-up doesn’t take it back when it comes late', async () => {
  const { result } = await open();
  const { promise, resolve: deliver } = Promise.withResolvers<object>();
  answerLate(promise);
  await act(async () => result.current.fetchDigitalWalletPoints());
  answer({ balance: 1250, displayBalance: '₹1,250' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  await act(async () => deliver({ data: { balance: 250, displayBalance: '₹250' } }));
  expect(result.current).toMatchObject({ balance: 1250, displayBalance: '₹1,250' });
});

test.each([
  [1510, '1,510'],
  [3862.1, '3,862.10'],
])('a balance of %d in the customer’s record counts at once, and reads %s', async (balance, displayBalance) => {
  const { result } = await open();
  answer({ balance: 5, displayBalance: '₹5' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  await act(() => useRawUserStore.getState().updateUserStore({ user: { walletPoints: balance } }));
  expect(result.current).toMatchObject({ balance, displayBalance });
});

test('a guest has no wallet, and what was left of one goes', async () => {
  const { result } = await open();
  answer({ balance: 120, displayBalance: '₹120' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  await logIn(false);
  expect(result.current).toMatchObject({ balance: 0, displayBalance: '' });
  await act(async () => result.current.fetchDigitalWalletPoints());
  expect(fetchResource).toHaveBeenCalledTimes(2);
});

test('nothing of a customer stays when another one follows, whose wallet a call of theirs leaves alone', async () => {
  const { result } = await open();
  const { promise, reject: endCall } = Promise.withResolvers<object>();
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
  await act(async () => endCall(new CustomerLeftError()));
  expect(result.current.balance).toBe(5);
});

test('outside the provider nothing happens', async () => {
  const { result } = await renderHook(useDigitalWallet);
  result.current.fetchDigitalWalletPoints();
  expect(fetchResource).not.toHaveBeenCalled();
});
