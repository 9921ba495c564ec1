import { waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { useRawUserStore } from '@/session/user';

import { checkBnplEligibility, shouldDoEligibilityCheck, useAppPresenceStore, usePaymentEligibilityStore } from '.';

const eligibility = () => usePaymentEligibilityStore.getState();

let answers: Record<string, object> = {};
const asked: string[] = [];

beforeEach(() => {
  asked.length = 0;
  eligibility().resetEligibilityData();
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async (input, init) => {
      const name = new URL(new Request(input, init).url).pathname.split('/').at(-1)!;
      asked.push(name);
      return Response.json({ data: answers[name] });
    },
  });
});

const LINKED = {
  wallets: [
    { wallet_partner: 'LAZYPAY', linked: true, walletId: 'L1', token: 'lazy', clientAuthToken: null },
    { wallet_partner: 'SIMPL', walletId: 'S1', token: 'simpl', clientAuthToken: { client_auth_token: 'auth' } },
  ],
};

test('the wallets of a customer who may pay later are fetched too, and outlive the next check', async () => {
  answers = {
    eligibility: { wallets: [{ paymentMethod: 'LAZYPAY', isEligible: true, status: 'OPEN' }] },
    'list-wallets': LINKED,
  };
  await checkBnplEligibility();
  await waitFor(() => expect(eligibility().eligibilityData?.simplData?.simplAuthToken).toBe('auth'));

  answers = { eligibility: { wallets: [{ paymentMethod: 'LAZYPAY', isEligible: false, status: 'CLOSED' }] } };
  await checkBnplEligibility();
  expect(asked).toEqual(['eligibility', 'list-wallets', 'eligibility']);
  expect(eligibility()).toMatchObject({
    hasEligibilityCallBeenMade: true,
    eligibilityData: {
      credData: {},
      simplData: { isSimplBnplEligible: undefined, simplWalletId: 'S1', simplAuthToken: 'auth' },
      lazyPayData: { isLazyPayEligible: false, lazyPayStatus: 'CLOSED', lazyPayDirectToken: 'lazy' },
    },
  });
});

test('an answer without wallets changes nothing', async () => {
  answers = {};
  await checkBnplEligibility();
  expect(eligibility()).toMatchObject({ eligibilityData: null, hasEligibilityCallBeenMade: false });
});

test.each([
  [true, {}],
  [false, { isUserHydration: true }],
  [false, { isLoggedIn: false }],
  [false, { presenceChecked: false }],
  [false, { isCartLoading: true }],
  [false, { totalItems: 0 }],
])('a check is due: %j, given %j', (isDue, given) => {
  const facts = {
    isUserHydration: false,
    isLoggedIn: true,
    presenceChecked: true,
    isCartLoading: false,
    totalItems: 1,
    ...given,
  };
  const { isUserHydration, isLoggedIn, presenceChecked, isCartLoading, totalItems } = facts;
  useRawUserStore.getState().updateUserStore({ isUserHydration, user: { isLoggedIn } });
  useAppPresenceStore.setState({ cred: { isAppSupported: false, presenceChecked } });
  expect(shouldDoEligibilityCheck({ isCartLoading, cart: { totalItems } })).toBe(isDue);
});
