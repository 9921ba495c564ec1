/*
 * Renders the cart page's hook and the address fetching hook over the app's own stores, with only
 * `fetch` and the navigation replaced. `answers` decides what the back end says, `asked` records
 * which endpoints were called, and `mockDispatch` records the navigation. The stores outlive a
 * single test, so `beforeEach` puts them back before the next one.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { QueryProvider } from '@testing/queryClient';

import { useAppConfigStore } from '@/config/appConfig';
import { useRawUserStore } from '@/session/user';
import { EVENT_MAP } from '@/utils/analytics';

import { useCartPage, useFetchAddressAndStates } from '.';
import { useAddressStore } from '../addresses';

const mockDispatch = jest.fn();
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The screen counts as focused until something is dispatched, just as a push would take the
  // focus from it.
  useNavigation: () => ({ dispatch: mockDispatch, isFocused: () => mockDispatch.mock.calls.length === 0 }),
}));

const HOME = { id: 'home', address: '12 Baner Road', state: 'Maharashtra', pincode: '411045' };
const BOOK = { address: [HOME, { id: 'work' }], selectedAddressId: 'home' };

/**
 * Keyed by the last part of the request's path. A name that isn't here gets a 503, so an empty
 * object is a back end that is down.
 */
let answers: Record<string, object>;
const asked: string[] = [];

beforeEach(() => {
  // Also gives the focus back, since `isFocused` goes by the number of calls.
  mockDispatch.mockClear();
  asked.length = 0;
  answers = {};
  useAddressStore.getState().resetAddressData();
  useAppConfigStore.getState().setAppConfig({});
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } });
  connectCore({
    fetch: async (input, init) => {
      const name = new URL(new Request(input, init).url).pathname.split('/').at(-1)!;
      asked.push(name);
      return name in answers ? Response.json({ status: true, data: answers[name] }) : new Response('', { status: 503 });
    },
  });
});

const showPage = (shouldFetchPageData = true) =>
  renderHook(() => useCartPage({ shouldFetchPageData }), { wrapper: QueryProvider });

test('the page has its defaults until the back end says otherwise', async () => {
  useAddressStore.getState().updateAddresses(BOOK);
  // HOME has no city, which leaves the empty place between the two commas.
  expect((await showPage(false)).result.current.state).toMatchObject({
    isPlusIcon: true,
    checkForCODEligibility: true,
    checkoutAccordionTitle: '',
    selectedAddressItem: { deliveryAddress: ' 411045', deliveryTime: '12 Baner Road, , Maharashtra' },
  });
  expect(asked).toEqual([]);

  // 'no' isn't a boolean: it is dropped rather than taken as it stands, and `showViewAll` keeps
  // its default of true, while the two real booleans replace theirs.
  answers = { cart_page: { checkForCODEligibility: false, cartConfig: { isPlusIcon: false, showViewAll: 'no' } } };
  const { result } = await showPage();
  await waitFor(() => expect(result.current.state.isPlusIcon).toBe(false));
  expect(result.current.state).toMatchObject({ checkForCODEligibility: false, showViewAll: true });
});

// The columns are the address chosen, whether `setAddressCallEnabled` is on, whether the back end
// works, the number of requests, and whether the payment's address is set at the end. Setting the
// default address takes one request and the extra call makes it two; in the row where both fail, a
// third is expected.
test.each([
  ['work', false, true, 1, true],
  ['work', true, true, 2, true],
  ['work', true, false, 3, false],
  // Parcels go there already: only the extra call tells whether the payment is for it.
  ['home', true, true, 2, true],
])('choosing %s, with the extra call %j and the back end working %j', async (id, isOn, works, calls, isSet) => {
  useAppConfigStore.getState().setAppConfig({ setAddressCallEnabled: isOn });
  useAddressStore.getState().updateAddresses(BOOK);
  if (works) answers = { 'set-default-address': { defaultAddressId: id } };
  const { result } = await showPage(false);
  expect(result.current.state.isPaymentAddressSet).toBe(true);
  await act(() => result.current.actions.handleSelectAddress({ id }));
  expect(asked).toHaveLength(calls);
  // With the extra call on, choosing lowers `isPaymentAddressSet` at once, and only an answer
  // raises it again. So the failing row ends with false and with 'home' still selected. With the
  // call off it is true whatever happens.
  expect(result.current.state).toMatchObject({
    selectedAddressId: works ? id : 'home',
    isPaymentAddressSet: isSet,
  });
});

test('a guest’s press is reported, and opens nothing', async () => {
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: false } });
  (await showPage(false)).result.current.actions.navigateToCheckoutAddress();
  expect(mockDispatch).not.toHaveBeenCalled();
  expect((await takeEvents()).map(([name]) => name)).toEqual([
    EVENT_MAP.PLACE_ORDER_CLICKED,
    EVENT_MAP.CHECKOUT_CLICKED,
  ]);
});

// An unknown book and a book with entries both lead to the interstitial; only a book known to be
// empty leads to the form for a new address.
test.each([
  [undefined, 'PaymentInterstitial'],
  [BOOK, 'PaymentInterstitial'],
  [{ address: [] }, 'CheckoutAddressNew'],
])('with the book %j, a double press opens %s once', async (book, name) => {
  if (book) useAddressStore.getState().updateAddresses(book);
  const { navigateToCheckoutAddress } = (await showPage(false)).result.current.actions;
  navigateToCheckoutAddress();
  navigateToCheckoutAddress();
  // The lengths of the arrays must match too, so a second dispatch would fail here.
  expect(mockDispatch.mock.calls).toMatchObject([[{ type: 'PUSH', payload: { name } }]]);
});

test('the address book is fetched at the login, and once also when it is empty', async () => {
  answers = { V2: { address: [] }, states: { availableRegions: [{ name: 'Goa' }] } };
  useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: false } });
  await renderHook(() => useFetchAddressAndStates({ fetchAddress: true, fetchStates: true }));
  expect(asked).toEqual([]);
  // The hook stays mounted, and the change of `isLoggedIn` is what runs its effects again.
  await act(() => useRawUserStore.getState().updateUserStore({ user: { isLoggedIn: true } }));
  await waitFor(() => expect(useAddressStore.getState().haveAddressesBeenFetched).toBe(true));
  // An empty book still counts as lacking, but the effect's dependencies haven't changed, so it
  // doesn't ask again. Sorted, because the order of the two requests doesn't matter.
  expect(asked.toSorted()).toEqual(['V2', 'states']);
});
