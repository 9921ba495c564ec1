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
export const FALLBACK_MESSAGE = 'Something went wrong, please try again later.';

// Whoever sends by these tells of a failure, as `change` does once it has looked up what came of it.
export const requestAddresses = (params: Readonly<Record<string, unknown>>) =>
  fetchResource(`${API_URL.USER_ADDRESS}?${getQueryStringFromObject(params)}`, { timeout: PATIENCE });
export const requestPincode = (pincode: string) =>
  fetchResource(`${API_URL.PINCODE_V2}?pincode=${encoded(pincode)}`, { timeout: PATIENCE });
export const sendNewAddress = (address: object) => putResource(API_URL.USER_ADDRESS, address);
export const sendAddress = (address: object) => postResource(API_URL.USER_ADDRESS, address);
export const sendDeletion = (addressId: string | number) =>
  deleteResource(API_URL.USER_ADDRESS, { data: { addressId: String(addressId) } });
export const sendDefaultAddress = (addressId: string) => postResource(API_URL.DEFAULT_ADDRESS, { addressId });

/** Callers only look at `isError`. */
async function settle(request: Promise<IAnswer>, { showToast = true } = {}): Promise<IAnswer | IAddressFailure> {
  try {
    return await request;
  } catch (error) {
    const { answer } = readFailure(error);
    apiErrorToastAndEvent({ error, showToast, toastMsg: answer?.message || FALLBACK_MESSAGE });
    return { isError: true, error, data: answer ?? {} };
  }
}

export const getAddressesApi = (params: Readonly<Record<string, unknown>>) => settle(requestAddresses(params));
export const getStatesApi = () => settle(fetchResource(API_URL.GET_STATES, { timeout: PATIENCE }));
export const getPincodeDetailsApi = (pincode: string, options?: { showToast: boolean }) =>
  settle(requestPincode(pincode), options);
export const createAddressApi = (address: object) => settle(sendNewAddress(address));
export const updateAddressApi = (address: object) => settle(sendAddress(address));
export const deleteAddressApi = (addressId: string | number) => settle(sendDeletion(addressId));
export const setDefaultAddressApi = (addressId: string) => settle(sendDefaultAddress(addressId));
