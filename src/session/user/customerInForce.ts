import { isEqual, isPlainObject, mapValues, omit } from 'es-toolkit';

import { flag, number, type Shape, text } from '@/core/shape';
import { getTokens } from '@/core/storage/identifiers';
import { LOCAL_STORAGE_KEYS, STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';
import { analytics, pushWithoutAttribution } from '@/utils/analytics';

import { resetCustomer, watchCustomer } from '../customer';
import { STORAGE_USER_KEY } from '../launch-fetches';
import { reserveOpenScreens } from './leftScreens';
import { LoginStatus, userInitialState, type UserRecord, useRawUserStore } from './useRawUserStore';

const { USER_DETAILS } = LOCAL_STORAGE_KEYS;
/** What tells the next launch of the customer. */
const RECORDS = [USER_DETAILS, STORAGE_USER_KEY];
const TOKENS = [STORAGE_KEYS.RN_JWT_TOKEN, STORAGE_KEYS.RN_REFRESH_TOKEN];
const LOGIN = [...TOKENS, STORAGE_KEYS.CART_ID];

const KINDS: Readonly<Record<string, Shape<unknown>>> = { string: text, number, boolean: flag };

/** A known field of another kind counts as empty, such as a name that is null. */
function readUserRecord(data: Readonly<Record<string, unknown>>): Partial<UserRecord> {
  const empty: Readonly<Record<string, unknown>> = userInitialState;
  return mapValues(data, (value, field) =>
    Object.hasOwn(empty, field) ? (KINDS[typeof empty[field]]?.(value) ?? empty[field]) : value,
  );
}

/** Whose data this phone holds. Until this run has heard of the customer, that is the one whom the last run knew. */
async function idOfCustomerInForce(): Promise<unknown> {
  const { user } = useRawUserStore.getState();
  const known = user.isLoggedIn ? user : readUserRecord(await readStoredRecord(USER_DETAILS));
  return known.isLoggedIn ? known.id : undefined;
}

/** For whoever asks about the customer: tells afterwards whether that one is still in force. */
export function watchAsker(): () => boolean {
  const { id } = useRawUserStore.getState().user;
  const isStillTheirs = watchCustomer();
  return () => isStillTheirs() && useRawUserStore.getState().user.id === id;
}

type Tokens = Awaited<ReturnType<typeof getTokens>>;

/** What the back end says of other tokens than the phone holds by now says nothing of the login in force. */
export const areTokensInForce = async (tokens: Tokens): Promise<boolean> => isEqual(tokens, await getTokens());

interface IAcceptOptions {
  isAskerStillHere?: () => boolean;
  /** Those that the question went out with. */
  tokens?: Tokens;
  isInitialCall?: boolean;
}

/** Takes in what the back end says of the customer. False when it says nothing, or speaks of somebody who has left. */
export async function acceptUser(
  data: unknown,
  { isAskerStillHere = () => true, tokens, isInitialCall }: IAcceptOptions = {},
): Promise<boolean> {
  if (!isPlainObject(data)) return false;
  const { updateUserStore, user: current } = useRawUserStore.getState();
  const user = readUserRecord(data);
  if (!isAskerStillHere() && user.id !== current.id) {
    // Whoever is in force since then is known all the same.
    updateUserStore({}, isInitialCall);
    return false;
  }

  const { id = current.id } = user;
  const isGuest = user.isLoggedIn === false;
  const earlier = await idOfCustomerInForce();
  // The back end takes whoever asks with a lapsed login for a guest.
  if (isGuest && tokens && (await areTokensInForce(tokens)))
    await Promise.all(TOKENS.map(ProtectedStorageAsync.removeItem));
  if (earlier !== undefined && (isGuest || earlier !== id)) {
    // What a launch has opened was never the screen of the last run's customer.
    if (current.isLoggedIn) void reserveOpenScreens(Promise.resolve(earlier));
    useRawUserStore.setState({ user: userInitialState });
    await Promise.all([resetCustomer(), ...RECORDS.map(ProtectedStorageAsync.removeItem)]);
  }
  const currentLoginStatus = isGuest ? LoginStatus.GUEST : LoginStatus.LOGGEDIN;
  analytics.push({ user: omit(user, ['refreshToken']) });
  updateUserStore({ currentLoginStatus, user }, isInitialCall);
  return true;
}

/** Ends the login on this phone and forgets the customer: after a log-out, a deletion, or when the login has lapsed. */
export async function endLogin(): Promise<void> {
  void reserveOpenScreens(idOfCustomerInForce());
  useRawUserStore.getState().resetUser();
  pushWithoutAttribution({ user: userInitialState });
  await Promise.all([resetCustomer(), ...[...LOGIN, ...RECORDS].map(ProtectedStorageAsync.removeItem)]);
}
