import { connectCore } from '@testing/connectCore';
import { takeEvents } from '@testing/events';
import { createStandIn } from '@testing/standIn';

import { useAppConfigStore } from '@/config/appConfig';
import { BRAND_CONFIG } from '@/config/brand';
import { postResource } from '@/core/http';
import { type IToast, mountToastHost } from '@/core/toast';
import { resetCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';
import { useRawUserStore } from '@/session/user';

import {
  createAddress,
  deleteAddress,
  getAddresses,
  getStates,
  isPickOnItsWay,
  setDefaultAddress,
  startAddresses,
  updateAddress,
  useAddressStore,
} from '.';
import { onAddNewAddress, onDeleteAddress, onEditAddress } from './reportedOperations';

const HOME = { fullName: 'Meera Nair', address: '12 Lake Road', pincode: '411001', city: 'Pune', state: 'Maharashtra' };
const book = useAddressStore.getState;
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });
startAddresses();

let standIn = createStandIn();
/** Runs when the back end has answered, and may put another answer in its place. */
let onAnswer: (path: string) => Promise<Response | void> | Response | void;

async function logIn(phoneNumber: string): Promise<void> {
  await postResource('auth/send-otp', { phoneNumber });
  await postResource('auth/V2/verify-otp', { phoneNumber, otp: '1234' });
  standIn.requests.length = 0;
}

const sent = () => standIn.requests.map(({ method, path }) => `${method} ${path.replace('/portal/', '')}`);
const saved = () =>
  standIn.requests.findLast(({ method, path }) => method !== 'GET' && path.endsWith('address/V2'))?.body;

beforeEach(async () => {
  standIn = createStandIn();
  onAnswer = () => undefined;
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    async fetch(input, init) {
      const answer = await standIn.fetch(input, init);
      return (await onAnswer(input instanceof Request ? input.url : String(input))) ?? answer;
    },
  });
  await resetCustomer();
  await logIn('9000000000');
  useRawUserStore.getState().resetUser();
  toasts.length = 0;
});

test('the list brings the states along once, and is busy until both are in', async () => {
  standIn.faults.set({ path: '/portal/address/ruro/states', kind: 'slow', delay: 30 });
  const whenFree: unknown[] = [];
  const stop = useAddressStore.subscribe((now) => {
    if (!now.isAddressLoading) whenFree.push(now.statesOfIndia);
  });
  await getAddresses();
  stop();
  await Promise.all([getStates(), getAddresses()]);
  expect(whenFree).not.toContain(null);
  expect(sent()).toEqual(['GET address/ruro/states', 'GET address/V2', 'GET address/V2']);
  expect(book()).toMatchObject({ hasAddresses: true, selectedAddressId: '88121', isAddressLoading: false });
});

test('the partner’s addresses are not the customer’s own', async () => {
  useAppConfigStore.getState().setAppConfig({ goKwikAddressesConfig: { isEnabled: true } });
  await logIn('9000000120');
  await getAddresses();
  expect(book()).toMatchObject({ hasAddresses: false, selectedAddressId: '', addresses: { address: [{}, {}] } });
});

test('an address without an id is none to pay with', () => {
  book().updateAddresses({ address: [{ city: 'Pune' }] });
  expect(book().hasAddresses).toBe(false);
});

test.each([
  ['new', createAddress, {}, { regionId: '521', regionCode: 'MH', countryId: 'IN' }],
  ['new', createAddress, { regionId: '7', regionCode: 'X', countryId: 'NP' }, { regionId: '7', countryId: 'NP' }],
  ['new', createAddress, { pincode: '999999' }, { regionId: '', regionCode: '' }],
  ['changed', updateAddress, { id: '88121', regionId: '12' }, { regionId: '521', regionCode: 'MH' }],
  ['changed', updateAddress, { id: '88121', regionId: ' ', regionCode: ' ' }, { regionId: '521' }],
])('a %s address gets its region (%#)', async (_, save, given, body) => {
  await save({ ...HOME, ...given });
  expect(saved()).toMatchObject(body);
});

test('changes queue, and a second press on "Save" adds nothing', async () => {
  const first = createAddress({ ...HOME, regionId: '521', regionCode: 'MH' });
  const again = createAddress({ ...HOME, regionId: '521', regionCode: 'MH' });
  expect(await Promise.all([first, again, deleteAddress('88307')])).toEqual(['success', 'success', 'success']);
  expect(sent()).toEqual(['PUT address/V2', 'DELETE address/V2']);
});

test('what is entered anew is where parcels go, also when the book has it already', async () => {
  await getAddresses();
  const { id = '', ...address } = book().addresses!.address[1]!;
  expect(book().selectedAddressId).not.toBe(id);
  await createAddress(address);
  const { addresses, selectedAddressId } = book();
  expect(addresses?.address.find((kept) => kept.id === selectedAddressId)).toMatchObject(address);
});

test('a pick shows once the back end has it, and until then tells that it is on its way', async () => {
  await getAddresses();
  const pick = setDefaultAddress('88307');
  expect([book().selectedAddressId, isPickOnItsWay()]).toEqual(['88121', true]);
  expect([await pick, book().selectedAddressId, isPickOnItsWay()]).toEqual(['done', '88307', false]);
  expect([await setDefaultAddress('deleted'), book().selectedAddressId]).toEqual(['refused', '88307']);
  expect(toasts).toMatchObject([{ text1: 'This address has been deleted.' }]);
});

test.each(
  (['lost', 'dropped', 'failing', 'empty', 'malformed'] as const).flatMap((kind) => [
    { kind, change: 'new address', operate: () => createAddress({ ...HOME, regionId: '521', regionCode: 'MH' }) },
    { kind, change: 'edit', operate: () => updateAddress({ ...HOME, id: '88121', regionId: '521', regionCode: 'MH' }) },
    { kind, change: 'deletion', operate: () => deleteAddress('88307') },
    { kind, change: 'pick', operate: () => setDefaultAddress('88307') },
  ]),
)('after a $change that is $kind the store holds what the back end has', async ({ kind, operate }) => {
  await getAddresses();
  for (const method of ['PUT', 'POST', 'DELETE'] as const)
    standIn.faults.set({ path: '/portal/address/*', method, kind });
  const outcome = await operate();
  const { addresses, selectedAddressId } = book();
  await getAddresses();
  expect(book()).toMatchObject({
    addresses: { address: addresses?.address },
    selectedAddressId,
  });
  // Only the lost one has been made, and then nobody is told that it didn't work.
  expect([/success|done/.test(outcome), toasts.length]).toEqual(kind === 'lost' ? [true, 0] : [false, 1]);
});

test('an address that is sent again after a lost answer gets no double, though nobody could look it up', async () => {
  await getAddresses();
  standIn.faults.set({ path: '/portal/address/V2', method: 'PUT', kind: 'lost', times: 1 });
  standIn.faults.set({ path: '/portal/address/V2', method: 'GET', kind: 'dropped', times: 1 });
  expect(await createAddress(HOME)).toBe('warning');
  expect(await createAddress(HOME, true)).toBe('success');
  expect(book().addresses?.address.filter(({ address }) => address === HOME.address)).toHaveLength(1);
});

test.each([
  ['save', () => createAddress({ ...HOME, regionId: '521', regionCode: 'MH' })],
  ['deletion', () => deleteAddress('88307')],
  ['choice', () => setDefaultAddress('88307')],
])('a %s that is refused with HTTP 200 says why, once', async (_, operate) => {
  await getAddresses();
  const before = book();
  onAnswer = () => Response.json({ isError: true, message: 'Not now', data: {} });
  expect(await operate()).not.toBe('success');
  expect(toasts).toMatchObject([{ type: 'bad', text1: 'Not now' }]);
  expect(book()).toEqual(before);
});

test('a customer who leaves during a save leaves nothing to the next one', async () => {
  onAnswer = async (url) => {
    if (!url.includes('pincode')) return;
    await resetCustomer();
    book().setIsAddressLoading(true);
  };
  expect(await createAddress(HOME)).toBe('warning');
  expect(sent()).toEqual(['GET utility/v2/pincode']);
  expect(book()).toMatchObject({ addresses: null, isAddressLoading: true });
});

test.each([
  ['meera@example.com', 'meera@example.com'],
  ['', 'typed@example.com'],
])('an edit by a customer with the e-mail "%s" saves %s', async (own, email) => {
  useRawUserStore.getState().updateUserStore({ user: { email: own, phoneNumber: '9000000000' } });
  await onEditAddress({ ...HOME, id: '88121', email: 'typed@example.com' });
  expect(saved()).toMatchObject({ email, phoneNumber: '9000000000' });
});

test('events tell where it happened and how many addresses there were', async () => {
  useRawUserStore.getState().updateUserStore({ user: { emailRegistered: true } });
  await getAddresses();
  onDeleteAddress(HOME, 'Cart');
  await onAddNewAddress(HOME, 'Cart');
  expect(await takeEvents()).toMatchObject([
    [expect.stringMatching(/filled/i), { 'Existing Address': 2, source: 'Cart_New', street: HOME.address }],
  ]);
});
