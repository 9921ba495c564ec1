import { API_URL } from '@/config/apiUrl';
import { deleteResource, fetchResource, type IAnswer, postResource, putResource, readFailure } from '@/core/http';
import { getQueryStringFromObject } from '@/session/launch-attribution';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

interface IAddressFailure {
  isError: true;
  error: unknown;
  /** What the back end answered, if it did. */
  data: object;
}

/** The customer hears of a failure here; callers only look at `isError`. */
async function settle(request: Promise<IAnswer>): Promise<IAnswer | IAddressFailure> {
  try {
    return await request;
  } catch (error) {
    const { answer } = readFailure(error);
    const toastMsg = answer?.message || 'Something went wrong, please try again later.';
    apiErrorToastAndEvent({ error, showToast: true, toastMsg });
    return { isError: true, error, data: answer ?? {} };
  }
}

// The first four resolve to the customer's addresses as they then are.
export const getAddressesApi = (params: Readonly<Record<string, unknown>>) =>
  settle(fetchResource(`${API_URL.USER_ADDRESS}?${getQueryStringFromObject(params)}`));
export const createAddressApi = (address: object) => settle(putResource(API_URL.USER_ADDRESS, address));
export const updateAddressApi = (address: object) => settle(postResource(API_URL.USER_ADDRESS, address));
export const deleteAddressApi = (addressId: string | number) =>
  settle(deleteResource(API_URL.USER_ADDRESS, { data: { addressId: String(addressId) } }));

export const getStatesApi = () => settle(fetchResource(API_URL.GET_STATES));
export const getPincodeDetailsApi = (pincode: string) =>
  settle(fetchResource(`${API_URL.PINCODE_V2}?${getQueryStringFromObject({ pincode })}`));
export const setDefaultAddressApi = (addressId: string) => settle(postResource(API_URL.DEFAULT_ADDRESS, { addressId }));
