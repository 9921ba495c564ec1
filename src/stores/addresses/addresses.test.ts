import { connectCore } from '@testing/connectCore';
import { createStandIn } from '@testing/standIn';

import { BRAND_CONFIG } from '@/config/brand';
import { postResource } from '@/core/http';
import { type IToast, mountToastHost } from '@/core/toast';
import { resetCustomer } from '@/session/customer';
import { requestInterceptor, responseErrorInterceptor, responseInterceptor } from '@/session/interceptors';

import {
  createAddressApi,
  deleteAddressApi,
  getAddressesApi,
  getPincodeDetailsApi,
  getStatesApi,
  setDefaultAddressApi,
  startAddresses,
  updateAddressApi,
  useAddressStore,
} from '.';

const standIn = createStandIn();
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });

beforeAll(async () => {
  connectCore({
    clientDomain: BRAND_CONFIG.BASE_URL,
    requestInterceptor,
    responseInterceptor,
    responseErrorInterceptor,
    fetch: standIn.fetch,
  });
  await postResource('auth/send-otp', { phoneNumber: '9000000000' });
  await postResource('auth/V2/verify-otp', { phoneNumber: '9000000000', otp: '1234' });
});

const lastRequest = () => {
  const { method, url, body } = standIn.requests.at(-1)!;
  return [method, url.replace(BRAND_CONFIG.BASE_URL, ''), body];
};

const ADDRESS = { fullName: 'Meera Nair', address: '12 Lake Road', pincode: '560102', state: 'Karnataka' };

const REQUESTS: [name: string, send: () => Promise<unknown>, request: unknown[], data: object][] = [
  ['list', () => getAddressesApi({}), ['GET', 'address/V2?', ''], { address: expect.any(Array) }],
  [
    'list, also the partner service',
    () => getAddressesApi({ goKwikAddressesEnabled: true }),
    ['GET', 'address/V2?goKwikAddressesEnabled=true', ''],
    {},
  ],
  ['create', () => createAddressApi(ADDRESS), ['PUT', 'address/V2', ADDRESS], {}],
  [
    'change',
    () => updateAddressApi({ ...ADDRESS, id: '88121' }),
    ['POST', 'address/V2', { ...ADDRESS, id: '88121' }],
    {},
  ],
  [
    'choose',
    () => setDefaultAddressApi('88121'),
    ['POST', 'address/set-default-address', { addressId: '88121' }],
    { defaultAddressId: '88121' },
  ],
  ['delete', () => deleteAddressApi(88121), ['DELETE', 'address/V2', { addressId: '88121' }], {}],
  ['states', getStatesApi, ['GET', 'address/ruro/states', ''], { availableRegions: expect.any(Array) }],
  [
    'pincode',
    () => getPincodeDetailsApi('560102'),
    ['GET', 'utility/v2/pincode?pincode=560102', ''],
    { regionData: expect.anything() },
  ],
];

test.each(REQUESTS)('%s', async (_, send, request, data) => {
  expect(await send()).toMatchObject({ isError: false, data });
  expect(lastRequest()).toEqual(request);
});

test.each(
  REQUESTS.flatMap(
    ([name, send]) =>
      [
        {
          name,
          send,
          kind: 'failing',
          data: { errorCode: 503 },
          text1: 'Something went wrong. Please try again later.',
        },
        { name, send, kind: 'dropped', data: {}, text1: 'Something went wrong, please try again later.' },
      ] as const,
  ),
)('$name: a $kind back end is told of once, and nothing throws', async ({ send, kind, data, text1 }) => {
  standIn.faults.set({ path: '/portal/*', kind });
  toasts.length = 0;
  expect(await send()).toMatchObject({ isError: true, error: expect.any(Error), data });
  expect(toasts).toMatchObject([{ type: 'bad', text1 }]);
});

test('the addresses leave with their customer', async () => {
  startAddresses();
  useAddressStore.setState({ addresses: { address: [ADDRESS] }, selectedAddressId: '88121' });
  await resetCustomer();
  expect(useAddressStore.getState()).toMatchObject({ addresses: null, selectedAddressId: null });
});
