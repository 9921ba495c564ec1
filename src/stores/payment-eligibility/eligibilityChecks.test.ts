import { waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { useRawUserStore } from '@/session/user';

import {
  checkAllEligibility,
  checkBnplEligibility,
  shouldDoEligibilityCheck,
  useAppPresenceStore,
  usePaymentEligibilityStore,
} from '.';

jest.mock('expo-cellular', () => ({ getCarrierNameAsync: async () => 'Bharat Mobile' }));

const eligibility = () => usePaymentEligibilityStore.getState();

let answers: Record<string, object> = {};
let isRefused = false;
const asked: string[] = [];
const sent: Record<string, { query: string; body: unknown }> = {};

beforeEach(() => {
  asked.length = 0;
  isRefused = false;
  eligibility().resetEligibilityData();
  connectCore({
    clientDomain: 'https://api.example/',
    fetch: async (input, init) => {
      const request = new Request(input, init);
      const { pathname, search } = new URL(request.url);
      const name = pathname.split('/').at(-1)!;
      sent[name] = { query: search, body: request.method === 'POST' ? await request.json() : undefined };
      asked.push(name);
      return Response.json({ isError: isRefused, data: answers[name] });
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
    // Else the payment step would skip the full check, and never offer CRED.
    hasEligibilityCallBeenMade: false,
    eligibilityData: {
      credData: {},
      simplData: { isSimplBnplEligible: undefined, simplWalletId: 'S1', simplAuthToken: 'auth' },
      lazyPayData: { isLazyPayEligible: false, lazyPayStatus: 'CLOSED', lazyPayDirectToken: 'lazy' },
    },
  });
});

const SIMPL = { wallets: [{ paymentMethod: 'SIMPL', isEligible: true }] };

test('the full check tells of the top-up, the phone and the CRED app', async () => {
  const eligible = { cred_eligible: true, cred_subtext: 'Earn coins' };
  answers = { eligibility: SIMPL, 'list-wallets': LINKED, 'check-cred-eligibility': { eligible } };
  useAppPresenceStore.getState().setCredAppPresence({ isAppSupported: true, presenceChecked: true });
  const check = checkAllEligibility({ type: 'wallet', amount: 1200 });
  expect(eligibility().isEligibilityCallBeingMade).toBe(true);
  await check;
  await waitFor(() => expect(eligibility().eligibilityData?.simplData.simplWalletId).toBe('S1'));
  expect(sent).toMatchObject({
    eligibility: { body: { type: 'wallet', amount: 1200, deviceParams: { can: 'Bharat Mobile' } } },
    'check-cred-eligibility': { query: '?cred_app_present=Y' },
    'list-wallets': { query: '?type=wallet&amount=1200' },
  });
  expect(eligibility()).toMatchObject({
    hasEligibilityCallBeenMade: true,
    isEligibilityCallBeingMade: false,
    eligibilityData: { credData: { isCredEligible: true, credOfferText: 'Earn coins', isCredPresent: 'Y' } },
  });
});

test('CRED is offered where no lender is, though their list be null', async () => {
  answers = { eligibility: { wallets: null }, 'check-cred-eligibility': { eligible: { cred_eligible: true } } };
  await checkAllEligibility();
  expect(eligibility().eligibilityData?.credData.isCredEligible).toBe(true);
});

test('a full check that fails has ended, and one that the checkout has left behind counts for nothing', async () => {
  answers = {};
  await checkAllEligibility();
  expect(eligibility()).toMatchObject({ hasEligibilityCallBeenMade: true, isEligibilityCallBeingMade: false });

  answers = { eligibility: SIMPL };
  const late = checkAllEligibility();
  eligibility().resetEligibilityData();
  await late;
  expect(eligibility()).toMatchObject({ eligibilityData: null, hasEligibilityCallBeenMade: false });
});

test('a refusal with status 200 leaves what is known of the lenders', async () => {
  answers = { eligibility: SIMPL };
  await checkBnplEligibility();
  isRefused = true;
  answers = { eligibility: { wallets: null } };
  await checkBnplEligibility();
  expect(eligibility().eligibilityData?.simplData?.isSimplBnplEligible).toBe(true);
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
