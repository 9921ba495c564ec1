import { API_URL, encoded } from '@/config/apiUrl';
import { deleteResource, fetchResource, type IAnswer, postResource, putResource, readFailure } from '@/core/http';
import { getQueryStringFromObject } from '@/session/launch-attribution';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

interface IAddressFailure {
  isError: true;
  error: unknown;
  /** What the back end answered, if it did. */
  data: object;
}

/** In milliseconds. The changes of the book wait for its list. */
const PATIENCE = 10_000;
const FALLBACK_MESSAGE = 'Something went wrong, please try again later.';

/** Callers only look at `isError`. */
async function settle(request: Promise<IAnswer>, { showToast = false } = {}): Promise<IAnswer | IAddressFailure> {
  try {
    return await request;
  } catch (error) {
    const { answer } = readFailure(error);
    const toastMsg = answer?.message || FALLBACK_MESSAGE;
    apiErrorToastAndEvent({ error, showToast, toastMsg });
    return { isError: true, error, data: answer ?? {} };
  }
}

export const requestAddresses = (params: Readonly<Record<string, unknown>>) =>
  fetchResource(`${API_URL.USER_ADDRESS}?${getQueryStringFromObject(params)}`, { timeout: PATIENCE });
export const requestPincode = (pincode: string) =>
  fetchResource(`${API_URL.PINCODE_V2}?pincode=${encoded(pincode)}`, { timeout: PATIENCE });

// Whoever needs these tells of a failure in their place.
export const getAddressesApi = (params: Readonly<Record<string, unknown>>) => settle(requestAddresses(params));
export const getStatesApi = () => settle(fetchResource(API_URL.GET_STATES, { timeout: PATIENCE }));
export const getPincodeDetailsApi = (pincode: string, options?: { showToast: boolean }) =>
  settle(requestPincode(pincode), options);

// Sent by `change`, which tells of their failures. The first three resolve to the addresses as they then are.
export const createAddressApi = (address: object) => putResource(API_URL.USER_ADDRESS, address);
export const updateAddressApi = (address: object) => postResource(API_URL.USER_ADDRESS, address);
export const deleteAddressApi = (addressId: string | number) =>
  deleteResource(API_URL.USER_ADDRESS, { data: { addressId: String(addressId) } });
export const setDefaultAddressApi = (addressId: string) => postResource(API_URL.DEFAULT_ADDRESS, { addressId });
