import { pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { fetchResource, postResource, readFailure } from '@/core/http';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { keepCampaign } from '../attribution';
import { announceCustomer } from '../customer';
import { getAppLaunchTrackingPayload } from '../launch-attribution';
import { readAttributionFields } from './attributionFields';
import { acceptUser, endLogin, watchAsker } from './customerInForce';
import { useRawUserStore } from './useRawUserStore';

const { getState } = useRawUserStore;

export async function fetchUser(): Promise<void> {
  const isAskerStillHere = watchAsker();
  try {
    const { data, isError } = await fetchResource(API_URL.USER, { showErrorToast: true });
    if (!isError) await acceptUser(data, { isAskerStillHere });
  } catch {
    // The customer has been told.
  }
}

async function readLaunchQuery(): Promise<object> {
  await keepCampaign(await getAppLaunchTrackingPayload());
  return pickBy(await readAttributionFields(), Boolean);
}

/** Asks who the customer is, and lets everybody know. */
export async function hydrateUser({ source = '', isInitialCall = false } = {}): Promise<void> {
  const { updateUserStore } = getState();
  const isAskerStillHere = watchAsker();
  updateUserStore({ isUserHydration: true });
  try {
    const { data, isError } = await fetchResource(API_URL.USER, {
      params: isInitialCall ? await readLaunchQuery() : undefined,
      showErrorToast: true,
      triggerAnalytics: true,
      analyticsEventName: EVENT_MAP.USER_HYDRATION_FAILED,
      analyticsData: { source },
    });
    if (!isError && (await acceptUser(data, { isAskerStillHere, isInitialCall }))) void announceCustomer();
  } catch {
    // The customer has been told.
  } finally {
    updateUserStore({ isUserHydration: false });
  }
}

/** Resolves to whether the customer is logged out. */
export async function logoutUser(): Promise<boolean> {
  try {
    const { isError } = await postResource(API_URL.LOGOUT_USER, {});
    if (isError) return false;
  } catch (error) {
    // A login that has lapsed is over already. Otherwise nobody could leave it.
    if (readFailure(error).status !== 401) return false;
  }
  analytics.trigger(EVENT_MAP.LOGOUT);
  await endLogin();
  return true;
}

/** Resolves to whether the account is deleted. */
export async function deleteUser({ message = '', reasonOfDeletion = '' }): Promise<boolean> {
  const { updateUserStore, user } = getState();
  updateUserStore({ isUserHydration: true });
  try {
    const { status, isError } = await postResource(API_URL.USER_V2, { data: { reasonOfDeletion, message } });
    if (isError || !status) throw new Error('The account stands.');
  } catch {
    updateUserStore({ isUserHydration: false });
    return false;
  }
  const { id, phoneNumber: phone, email, firstName, lastName } = user;
  analytics.trigger(EVENT_MAP.DELETE_USER, { id, phone, email, name: `${firstName} ${lastName}` });
  await endLogin();
  return true;
}
