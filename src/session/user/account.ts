import { isPlainObject, noop, pickBy } from 'es-toolkit';

import { API_URL } from '@/config/apiUrl';
import { fetchResource, type ICallOptions, isUnanswered, postResource, readFailure } from '@/core/http';
import { getTokens } from '@/core/storage/identifiers';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { keepCampaign } from '../attribution';
import { change, isChanging } from '../changes';
import { announceCustomer } from '../customer';
import { readOpeningParams } from '../launch-attribution';
import { readAttributionFields } from './attributionFields';
import { acceptUser, endLogin, watchAsker } from './customerInForce';
import { useRawUserStore } from './useRawUserStore';

const { getState } = useRawUserStore;

/** A launch without an answer takes a customer for a guest. Three tries share the minute that a call has. */
const LAUNCH_TRIES = { retry: 2, timeout: 20_000 };

async function readLaunchQuery(): Promise<object> {
  await keepCampaign(await readOpeningParams());
  return pickBy(await readAttributionFields(), Boolean);
}

/** Resolves to whether the back end has told who the customer is. */
async function askForUser(options: ICallOptions = {}, isInitialCall = false): Promise<boolean> {
  const isAskerStillHere = watchAsker();
  try {
    const ofLaunch = isInitialCall && { ...LAUNCH_TRIES, params: await readLaunchQuery() };
    const tokens = await getTokens();
    const call = { showErrorToast: true, ...options, ...ofLaunch, outlivesCustomer: true };
    const { data, isError } = await fetchResource(API_URL.USER, call);
    return !isError && (await acceptUser(data, { isAskerStillHere, tokens, isInitialCall }));
  } catch {
    // The customer has been told.
    return false;
  }
}

export const fetchUser = (options?: ICallOptions): Promise<boolean> => askForUser(options);

interface IHydration {
  source?: string;
  isInitialCall?: boolean;
  /** For what follows a success: no page waits for it, and a failure, which would read as that one's, isn't shown. */
  isQuiet?: boolean;
}

/** Asks who the customer is, and lets everybody know. */
export async function hydrateUser({ source = '', isInitialCall, isQuiet }: IHydration = {}): Promise<void> {
  const { updateUserStore } = getState();
  if (!isQuiet) updateUserStore({ isUserHydration: true });
  const report = {
    showErrorToast: !isQuiet,
    triggerAnalytics: true,
    analyticsEventName: EVENT_MAP.USER_HYDRATION_FAILED,
    analyticsData: { source },
  };
  if (await askForUser(report, isInitialCall)) void announceCustomer();
  if (!isQuiet) updateUserStore({ isUserHydration: false });
}

/**
 * For when it begins to matter who the customer is: a launch without an answer has taken them for a guest. Asks quietly,
 * since they are doing something else.
 */
export async function hydrateUnknownUser(): Promise<void> {
  const { initialHydrationDone, isUserHydration } = getState();
  if (initialHydrationDone || isUserHydration) return;
  if (await askForUser({ showErrorToast: false }, true)) void announceCustomer();
}

/** In milliseconds. The customer has waited for another answer before. */
const PATIENCE = 10_000;

/** The back end knows nobody any more by the login that this phone holds. */
async function isLoginUnknown(): Promise<boolean> {
  try {
    const { data } = await fetchResource(API_URL.USER, { outlivesCustomer: true, timeout: PATIENCE });
    return isPlainObject(data) && data.isLoggedIn === false;
  } catch (error) {
    return readFailure(error).status === 401;
  }
}

/** Resolves to whether the customer is logged out. */
export async function logoutUser(): Promise<boolean> {
  try {
    const { isError } = await postResource(API_URL.LOGOUT_USER, {}, { outlivesCustomer: true });
    if (isError) return false;
  } catch (error) {
    // A login that has lapsed is over already. Otherwise nobody could leave it.
    const isOver = readFailure(error).status === 401 || (isUnanswered(error) && (await isLoginUnknown()));
    if (!isOver) return false;
  }
  analytics.trigger(EVENT_MAP.LOGOUT);
  await endLogin();
  return true;
}

/** Resolves to whether the account is deleted. Otherwise the customer has been told. */
export async function deleteUser({ message = '', reasonOfDeletion = '' }): Promise<boolean> {
  // The same press twice, or the same sheet opened again.
  if (isChanging('account')) return false;
  const { updateUserStore, user } = getState();
  updateUserStore({ isUserHydration: true });
  const outcome = await change({
    what: 'account',
    async request() {
      const body = { data: { reasonOfDeletion, message } };
      const answer = await postResource(API_URL.USER_V2, body, { outlivesCustomer: true });
      const isDeleted = Boolean(answer.status);
      return { ...answer, message: isDeleted ? undefined : answer.message, status: isDeleted };
    },
    takeIn: () => true,
    refetch: noop,
    isMade: isLoginUnknown,
    failureText: () => 'Something went wrong Please try again',
    unheardText: 'We got no answer. Your account may be deleted all the same.',
    doneText: 'Account Deleted SuccessFully',
    isAnnounced: true,
  });
  if (outcome !== 'done') {
    updateUserStore({ isUserHydration: false });
    return false;
  }
  const { id, phoneNumber: phone, email, firstName, lastName } = user;
  analytics.trigger(EVENT_MAP.DELETE_USER, { id, phone, email, name: `${firstName} ${lastName}` });
  analytics.trigger(EVENT_MAP.DELETION_CONFIRM, { Message: message, 'Reason of deletion': reasonOfDeletion });
  await endLogin();
  return true;
}
