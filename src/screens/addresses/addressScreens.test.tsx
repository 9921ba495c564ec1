import { act, fireEvent, screen } from '@testing-library/react-native';
import { propertiesOf, takeEvents } from '@testing/events';
import { mountApp, type MountedApp } from '@testing/mountApp';
import { openScreen } from '@testing/openScreen';

import { navigationRef } from '@/core/navigation/navigationRef';
import { getAddresses, setDefaultAddress, useAddressStore } from '@/stores/addresses';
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

test.each([{ fullName: 'Tara Singh' }, undefined])(
  'the form that the partner’s sheet opens with %j says at once what it lacks',
  async (addressDetail) => {
    const app = await mountApp({ customer: TARA });
    await open(app, 'CheckoutAddressNew', { isFromGokwik: true, addressDetail });
    expect(screen.getByText('Address is required.')).toBeOnTheScreen();
  },
);

test('in a browser a field asks for its text once the focus goes nowhere else', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress');
  const leaveFor = async (relatedTarget: object | null) => {
    await fireEvent(screen.getByLabelText('Name'), 'focus');
    await fireEvent(screen.getByLabelText('Name'), 'blur', { nativeEvent: { relatedTarget } });
    return screen.queryByText('Name is required.') !== null;
  };
  expect([await leaveFor({}), await leaveFor(null)]).toEqual([false, true]);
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
    selectedAddressId: '88121',
    addresses: { address: [{}, { address: '9 Canal Road' }] },
  });
});

test('an edit that takes long holds nobody back on the way to the payment', async () => {
  const app = await mountApp({ customer: MEERA });
  await act(async () => void getAddresses());
  await open(app, 'AddNewAddress', EDIT);
  await type('Address', '9 Canal Road');
  app.standIn.faults.set({ path: '/portal/address/V2', method: 'POST', kind: 'slow', delay: 40_000 });
  await fireEvent.press(screen.getByText('Save'));
  await openScreen('PaymentInterstitial');
  await app.until(() => expect(app.stack()).toContain('CheckoutPayment'));
  expect(useAddressStore.getState().addresses?.address[1]).not.toHaveProperty('address', '9 Canal Road');
});

test('the skeleton stands until the save has ended, and then the form is there with what was typed', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', { ...EDIT, isBottomSheet: true, from: 'BuyNow' });
  const canSwipe = () =>
    screen.container.queryAll(({ type: view }) => view === 'RNSScreen').at(-1)?.props.gestureEnabled;
  expect(canSwipe()).toBe(false);
  await type('Address', '9 Canal Road');
  app.standIn.faults.set({ path: '/portal/address/V2', method: 'POST', kind: 'silent' });
  await fireEvent.press(screen.getByText('Save'));
  await app.pass(55_000);
  expect([screen.queryByText('Save'), canSwipe()]).toEqual([null, true]);
  await app.pass(10_000);
  expect(screen.getByDisplayValue('9 Canal Road')).toBeOnTheScreen();
  expect([changes(app).length, canSwipe()]).toEqual([1, false]);
});

const ANOTHER = { addressDetail: { ...MEERAS_ADDRESSES[1], id: '' } };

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

test('the list of states opens at once, and fills when they come', async () => {
  const app = await mountApp({ customer: MEERA });
  const states = { path: '/portal/address/ruro/states', times: 1 };
  app.standIn.faults.set({ ...states, kind: 'dropped' });
  await openScreen('AddNewAddress');
  const chevron = await screen.findByLabelText('Choose a state');
  app.standIn.faults.set({ ...states, kind: 'slow', delay: 3000 });
  await fireEvent.press(chevron);
  expect(screen.getByText('Select state')).toBeOnTheScreen();
  expect(screen.queryByText('Kerala')).toBeNull();
  await app.pass(3500);
  await fireEvent.press(screen.getByText('Kerala'));
  expect(screen.getByDisplayValue('Kerala')).toBeOnTheScreen();
});

test('a lookup that names no town is reported again for the next pincode, and fills nothing there', async () => {
  const app = await mountApp({ customer: MEERA });
  await open(app, 'AddNewAddress', { source: 'Cart' });
  await type('Pincode', '799001');
  await app.pass(500);
  await type('Pincode', '7990');
  await type('Pincode', '411001');
  await screen.findByDisplayValue('Pune');
  const reports = await propertiesOf(EVENT_MAP.ADDRESS_ERRORS);
  expect(reports.map(({ pincode }) => pincode)).toEqual(['799001', '411001']);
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
