import { createStandIn } from '@testing/standIn';
import axios from 'axios';

import { askBackEnd } from '@/actions/groups/endpoint';
import { API_URL } from '@/config/apiUrl';
import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { fetchResource } from '@/core/http';
import { type IToast, mountToastHost } from '@/core/toast';
import { crashReporter } from '@/platform/diagnostics/crash-reporting';
import { endLogin, sendOtp, verifyOtp } from '@/session/user';
import { getAddressesApi } from '@/stores/addresses';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { MEERA, ONE_TIME_PASSWORD, type Person, TARA } from '../../../backend/data/people.ts';
import { startHttpCore } from './startHttpCore';

const ADDRESSES = '/portal/address/V2';

const standIn = createStandIn();
const record = jest.spyOn(crashReporter, 'record');
const toasts: IToast[] = [];
mountToastHost({ show: (toast) => void toasts.push(toast) });

/** Happens when the back end has written the next answer, before it arrives. */
let meanwhile: (() => Promise<void>) | undefined;

async function fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  // Taken and cleared before the request goes out, so it runs for one request only. Requests that
  // it makes itself, such as those of a login, would otherwise run it again.
  const happen = meanwhile;
  meanwhile = undefined;
  const response = await standIn.fetch(input, init);
  await happen?.();
  return response;
}

async function logIn({ phoneNumber }: Person): Promise<void> {
  await sendOtp(phoneNumber);
  await verifyOtp({ phoneNumber, otp: ONE_TIME_PASSWORD });
  // Drops the toasts that the login itself may have caused.
  toasts.length = 0;
}

beforeAll(() => {
  // The fetch adapter of axios takes its function from env, which is how requests reach the fetch
  // above.
  Object.assign(axios.defaults, { adapter: 'fetch', env: { ...axios.defaults.env, fetch } });
  startHttpCore();
});

beforeEach(async () => {
  // Logging in comes before the clearing, so that its own requests and reports aren't counted in a
  // test.
  await logIn(MEERA);
  standIn.faults.clear();
  standIn.requests.length = 0;
  record.mockClear();
});

describe('a call whose customer has left', () => {
  test.each([
    ['by log-out', endLogin, undefined],
    ['because another has logged in', () => logIn(TARA), undefined],
    ['while it failed', endLogin, 'failing'],
  ] as const)('%s ends without answer, toast, log or another try', async (_, leave, kind) => {
    if (kind) standIn.faults.set({ path: ADDRESSES, kind });
    meanwhile = leave;
    const call = fetchResource(API_URL.USER_ADDRESS, { showToast: true, showErrorToast: true, retry: 1 });
    await expect(call).rejects.toThrow(CustomerLeftError);
    expect([toasts, record.mock.calls]).toEqual([[], []]);
    // With "retry: 1" a failed call could go out twice. A single request shows that the customer's
    // leaving stopped the second try.
    expect(standIn.requests.filter(({ path }) => path === ADDRESSES)).toHaveLength(1);
  });

  test('before it went out is not sent in the name of the next one', async () => {
    // Both start in the same turn: the call is made first, but the log-out overtakes it before
    // anything is sent.
    const [call] = await Promise.allSettled([fetchResource(API_URL.USER_ADDRESS), endLogin()]);
    expect([call, standIn.requests]).toEqual([{ status: 'rejected', reason: expect.any(CustomerLeftError) }, []]);
  });

  test.each<[string, () => Promise<unknown>]>([
    ['the addresses', () => getAddressesApi({})],
    [
      'a failure with a text of its own',
      () =>
        fetchResource(API_URL.USER_ADDRESS).catch((error: unknown) =>
          apiErrorToastAndEvent({ error, showToast: true, toastMsg: 'Sorry' }),
        ),
    ],
    [
      'an address that a page named',
      () => askBackEnd({ endpointUrl: API_URL.USER_ADDRESS, endpointType: 'GET' }, { utilities: {} as never }),
    ],
  ])('leaves no trace through the helper for %s', async (_, ask) => {
    // Shows that the answer does carry the first name. Without this, its absence below would prove
    // nothing.
    expect(JSON.stringify(await ask())).toContain(MEERA.firstName);
    meanwhile = endLogin;
    // A helper may answer undefined, which JSON.stringify doesn't turn into a string that can be
    // searched.
    expect(JSON.stringify((await ask()) ?? {})).not.toContain(MEERA.firstName);
    expect([toasts, record.mock.calls]).toEqual([[], []]);
  });
});

test('a guest who logs in has not left', async () => {
  await endLogin();
  // The login happens while the guest's call is under way, and its answer still has to arrive.
  meanwhile = () => logIn(MEERA);
  expect(await fetchResource(API_URL.GET_STATES)).toMatchObject({ isError: false });
});
