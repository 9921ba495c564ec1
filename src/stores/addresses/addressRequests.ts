import { API_URL } from '@/config/apiUrl';
import { deleteResource, fetchResource, type IAnswer, postResource, putResource, readFailure } from '@/core/http';
import { toast } from '@/core/toast';
import { getQueryStringFromObject } from '@/session/launch-attribution';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

interface IAddressFailure {
  isError: true;
  error: unknown;
  /** What the back end answered, if it did. */
  data: object;
}

const FALLBACK_MESSAGE = 'Something went wrong, please try again later.';

/** The customer hears of a failure here; callers only look at `isError`. */
async function settle(request: Promise<IAnswer>): Promise<IAnswer | IAddressFailure> {
  try {
    return await request;
  } catch (error) {
    const { answer } = readFailure(error);
    const toastMsg = answer?.message || FALLBACK_MESSAGE;
    apiErrorToastAndEvent({ error, showToast: true, toastMsg });
    return { isError: true, error, data: answer ?? {} };
  }
}

/** The back end may also refuse a change with HTTP 200. */
const settleChange = (request: Promise<IAnswer>) =>
  settle(
    request.then((answer) => {
      if (answer.isError) toast('warning', answer.message || FALLBACK_MESSAGE);
      return answer;
    }),
  );

// The first four resolve to the customer's addresses as they then are.
export const getAddressesApi = (params: Readonly<Record<string, unknown>>) =>
  settle(fetchResource(`${API_URL.USER_ADDRESS}?${getQueryStringFromObject(params)}`));
export const createAddressApi = (address: object) => settleChange(putResource(API_URL.USER_ADDRESS, address));
export const updateAddressApi = (address: object) => settleChange(postResource(API_URL.USER_ADDRESS, address));
export const deleteAddressApi = (addressId: string | number) =>
  settleChange(deleteResource(API_URL.USER_ADDRESS, { data: { addressId: String(addressId) } }));

export const getStatesApi = () => settle(fetchResource(API_URL.GET_STATES));
export const getPincodeDetailsApi = (pincode: string) =>
  settle(fetchResource(`${API_URL.PINCODE_V2}?${getQueryStringFromObject({ pincode })}`));
export const setDefaultAddressApi = (addressId: string) =>
  settleChange(postResource(API_URL.DEFAULT_ADDRESS, { addressId }));
