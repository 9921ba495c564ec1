import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { deleteAddress, getAddresses, setDefaultAddress, useAddressStore } from '@/stores/addresses';
import { EVENT_MAP } from '@/utils/analytics';

import { MEERAS_ADDRESSES } from '../../../backend/data/addresses.ts';
import { MEERA, TARA } from '../../../backend/data/people.ts';

const EDIT = { addressDetail: MEERAS_ADDRESSES[1], onEdit: true, haveBackIcon: true, source: 'Cart' };

async function open(app: MountedApp, route: string, params?: object): Promise<void> {
  await openScreen(route, params);
  await app.until(() => expect(useAddressStore.getState().statesOfIndia).not.toBeNull());
  await screen.findByLabelText('Pincode');
}

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const changes = ({ standIn }: MountedApp) =>
  standIn.requests.filter(({ method, path }) => method !== 'GET' && path.includes('/address/'));

test('the first address leads on to the payment once, with what the cart knew', async () => {
  const app = await mountApp({ customer: TARA });
  const replaced: unknown[] = [];
  await act(async () => void getAddresses());
  await app.until(() => expect(useAddressStore.getState().haveAddressesBeenFetched).toBe(true));
  await open(app, 'CheckoutAddressNew', { couponCodeValue: 'FIRST10' });
  navigationRef.addListener('__unsafe_action__', ({ data: { action } }) => {
    if (action.type === 'REPLACE') replaced.push(action.payload);
  });
  await type('Name', 'Tara Singh');
  await type('Address', '12 Baner Road');
  expect(screen.getByTestId('placeOrderCta')).toBeDisabled();
  await type('Pincode', '411001');
  await screen.findByDisplayValue('Pune');
  await fireEvent.press(screen.getByText('Save & Proceed'));

  await app.until(() => expect(app.stack()).not.toContain('CheckoutAddressNew'));
  await app.pass(1000);
  expect(changes(app)).toMatchObject([
    { method: 'PUT', body: { state: 'Maharashtra', phoneNumber: TARA.phoneNumber } },
  ]);
  expect(replaced.filter((to) => JSON.stringify(to).includes('PaymentInterstitial'))).toMatchObject([
    { params: { couponCodeValue: 'FIRST10', iaAvailable: false, slotsChosen: {} } },
  ]);
  expect(await takeEvents()).toContainEqual([
    EVENT_MAP.ADDRESS_SEEN,
    expect.objectContaining({ source: 'Checkout_Cart_New' }),
  ]);
});

test.each([
  ['an address points out what it lacks', { fullName: 'Tara Singh' }, true],
  ['no address opens the form without complaints', undefined, false],
])('the partner’s sheet handing on %s', async (_, addressDetail, isRed) => {
  const app = await mountApp({ customer: TARA });
  await open(app, 'CheckoutAddressNew', { isFromGokwik: true, addressDetail });
  expect(screen.queryByText('Address is required.') !== null).toBe(isRed);
});

test('Cancel changes nothing; Save changes the address and, where asked for, selects it', async () => {
  const app = await mountApp({ customer: MEERA });
  await act(async () => void getAddresses());
  await open(app, 'AddNewAddress', { ...EDIT, selectOnSave: true });
  await type('Name', 'Meera Menon');
  await fireEvent.press(screen.getByText('Cancel'));
  expect([app.stack(), changes(app)]).toEqual([['Root'], []]);

  await open(app, 'AddNewAddress', { ...EDIT, selectOnSave: true });
  await type('Address', '9 Canal Road');
  await fireEvent.press(screen.getByText('Save'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  expect(useAddressStore.getState()).toMatchObject({
    selectedAddressId: '88307',
    addresses: { address: [{}, { fullName: 'Meera Nair', address: '9 Canal Road', city: 'Kochi' }] },
  });
});

test('a save that comes late takes back no address that was picked since', async () => {
  const app = await mountApp({ customer: MEERA });
  await act(async () => void getAddresses());
  await open(app, 'AddNewAddress', { ...EDIT, selectOnSave: true });
  await type('Address', '9 Canal Road');
  app.standIn.faults.set({ path: '/portal/address/V2', kind: 'slow', delay: 14_000, times: 1 });
  await fireEvent.press(screen.getByText('Save'));
  await app.pass(10_000);
  await act(async () => navigationRef.goBack());
  await act(async () => void setDefaultAddress('88121'));
  await app.pass(10_000);
  expect(useAddressStore.getState()).toMatchObject({
    knownAddressId: '88121',
    addresses: { address: [{}, { address: '9 Canal Road' }] },
  });
});

test('an edit that takes long shows in the book, and holds nobody back on the way to the payment', async () => {
  const app = await mountApp({ customer: MEERA });
  await act(async () => void getAddresses());
  await open(app, 'AddNewAddress', EDIT);
  await type('Address', '9 Canal Road');
  app.standIn.faults.set({ path: '/portal/address/V2', method: 'POST', kind: 'slow', delay: 40_000 });
  await fireEvent.press(screen.getByText('Save'));
  await openScreen('MyProfileAddress');
  await screen.findByText('Updating…');
  await openScreen('PaymentInterstitial');
  await app.until(() => expect(app.stack()).toContain('CheckoutPayment'));
  expect(useAddressStore.getState().addresses?.address[1]).not.toHaveProperty('address', '9 Canal Road');
});

test('who saves while an earlier change of the book is still out sees that it was heard', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', EDIT);
  app.standIn.faults.set({ path: '/portal/address/V2', method: 'DELETE', kind: 'slow', delay: 40_000 });
  await act(async () => void deleteAddress('88121'));
  await app.pass(9000);
  await fireEvent.press(screen.getByText('Save'));
  expect(screen.queryByText('Save')).toBeNull();
  await app.pass(9000);
  screen.getByText('Save');
});

const ANOTHER = { addressDetail: { ...MEERAS_ADDRESSES[1], id: '' } };

test.each([
  ['a known address', EDIT, 'POST', 2, ['9 Canal Road', '10 Canal Road']],
  ['a new address', ANOTHER, 'PUT', 3, ['9 Canal Road', '10 Canal Road']],
  [
    'a new address, and then with the first ones again,',
    ANOTHER,
    'PUT',
    3,
    ['9 Hill Road', '8 Hill Road', '9 Hill Road'],
  ],
] as const)(
  'who has waited, and saves the form of %s with other words, finds those in the book',
  async (_, params, method, count, streets) => {
    const app = await mountApp({ customer: MEERA });
    await open(app, 'AddNewAddress', params);
    app.standIn.faults.set({ path: '/portal/address/V2', method, kind: 'slow', delay: 25_000, times: 1 });
    for (const street of streets) {
      await type('Address', street);
      await fireEvent.press(screen.getByText('Save'));
      await app.pass(9000);
    }
    await app.pass(9000);
    const { addresses } = useAddressStore.getState();
    expect(addresses?.address).toHaveLength(count);
    expect(addresses?.address.at(-1)).toHaveProperty('address', streets.at(-1));
    expect(app.stack()).not.toContain('AddNewAddress');
  },
);

test.each([
  ['as it is is no second one', '9 Canal Road', 3],
  ['with other words is another one', '10 Canal Road', 4],
])('a new address whose form was left open, and is sent again %s', async (_, street, count) => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', ANOTHER);
  await type('Address', '9 Canal Road');
  app.standIn.faults.set({ path: '/portal/address/V2', method: 'PUT', kind: 'slow', delay: 2000, times: 1 });
  await fireEvent.press(screen.getByText('Save'));
  await openScreen('ContactSync');
  await app.pass(3000);
  await act(async () => navigationRef.goBack());
  await screen.findByText('Save');
  await type('Address', street);
  await fireEvent.press(screen.getByText('Save'));
  await app.until(() => expect(app.stack()).toEqual(['Root']));
  expect(useAddressStore.getState().addresses?.address).toHaveLength(count);
});

test('an address whose new pincode can’t be looked up asks for its town, and isn’t saved with the old one', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', EDIT);
  await app.pass(500);
  app.standIn.faults.set({ path: '/portal/utility/*', kind: 'failing' });
  await type('Pincode', '560102');
  await fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Please enter the City');
  expect(screen.queryByDisplayValue('Kochi')).toBeNull();
  expect(changes(app)).toEqual([]);
});

test('the list of states opens only once there is one', async () => {
  const app = await mountApp({ customer: MEERA });
  const address = '/portal/address/ruro/states';
  app.standIn.faults.set({ path: address, kind: 'dropped' });
  await openScreen('AddNewAddress');
  const openStates = async () => fireEvent.press(await screen.findByLabelText('Choose a state'));
  await openStates();
  await app.until(() => screen.getByText(/^We could not load the list of states/));
  expect(screen.queryByText('Select state')).toBeNull();

  app.standIn.faults.clear();
  await openStates();
  await screen.findByText('Kerala');
});

test('a save that ends after the customer has gone back closes no other screen', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', EDIT);
  app.standIn.faults.set({ path: '/portal/address/V2', kind: 'slow' });
  await fireEvent.press(screen.getByText('Save'));
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.navigate('ContactSync'));
  const stack = app.stack();
  await app.until(() => expect(useAddressStore.getState().hasAddresses).toBe(true));
  await app.pass(100);
  expect(app.stack()).toEqual(stack);
});
