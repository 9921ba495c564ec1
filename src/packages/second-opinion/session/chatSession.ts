import { delay, withTimeout } from 'es-toolkit';
import { Platform } from 'react-native';
import { create } from 'zustand';

import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import { logError } from '@/core/errors/logError';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import type { IChatService, IChatUser, ICustomMessage } from '@/platform/chat';
import { pushMessaging } from '@/platform/push-messaging';
import { watchCustomer, whenCustomerLeaves } from '@/session/customer';

import { CUSTOM_MESSAGE_TYPE, CustomMessages } from '../shell/consultationRecord';
import { getChatToken } from '../shell/data/chatToken';
import type { Id } from '../shell/data/consultation';
import { useCometChatStore } from '../shell/stores/useCometChatStore';
import { useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';

interface IChatSession {
  start?: Promise<void>;
  user?: IChatUser;
  /** Whom an earlier run has left logged in, until this one's first login or log-out. */
  earlierUid?: string;
  /** The latest login or log-out. The next one waits for it. */
  turn: Promise<unknown>;
}

const session = create<IChatSession>(() => ({ turn: Promise.resolve() }));

const NOT_SET_UP = 'Static config not found';
const { CHAT_APP_ID } = ProtectedStorageAsync.keys;
/** Milliseconds. */
const PATIENCE_WITH_EARLIER_LOGIN = 2000;
/** The same: a kit that never answers must not keep a patient, or the next login, waiting for ever. */
const PATIENCE = 20_000;

export const findChatService = (): IChatService | undefined => useCometChatStore.getState().cometChat.uiKit;

export function getChatService(): IChatService {
  const service = findChatService();
  if (!service) throw new Error(NOT_SET_UP);
  return service;
}

/** Whoever is logged in to the chat. Nobody, from the moment that the customer leaves. */
export const getChatUser = (): IChatUser | undefined => session.getState().user;

const getCredentials = () => useDynamicConfigStore.getState().dynamicConfig?.credentials;
const getAppId = () => getCredentials()?.COMETCHAT_APP_ID ?? '';

/** A step that takes too long hears by `isOver` that the next one has begun. */
function inTurn<Result>(step: (isOver: () => boolean) => Promise<Result>): Promise<Result> {
  let hasEnded = false;
  const end = () => void (hasEnded = true);
  const result = session.getState().turn.then(() => withTimeout(() => step(() => hasEnded), PATIENCE));
  session.setState({ turn: result.then(end, end) });
  return result;
}

/** Never fails: the phone must be free for the next user, whatever the service says. */
async function logOut(): Promise<void> {
  const service = getChatService();
  session.setState({ user: undefined, earlierUid: undefined });
  await service.unregisterPushToken().catch((error: unknown) => logError(error));
  await service.logout().catch((error: unknown) => logError(error));
}

/** The customer's log-out doesn't wait for the chat's. */
function endChatSession(): void {
  const wasLoggedIn = Boolean(getChatUser());
  session.setState({ user: undefined });
  if (wasLoggedIn) void inTurn(logOut);
}

/** Starts the service once a run; after a failure the next call tries again. */
async function startService(appId: string): Promise<void> {
  const start =
    session.getState().start ??
    withTimeout(
      () => getChatService().init({ appId, region: 'in', autoEstablishSocketConnection: true }),
      PATIENCE,
    ).then((earlierUid) => session.setState({ earlierUid }));
  session.setState({ start });
  try {
    await start;
  } catch (error) {
    session.setState({ start: undefined });
    throw error;
  }
}

export async function initializeCometChat(): Promise<void> {
  if (!useDynamicConfigStore.getState().dynamicConfig) throw new Error(NOT_SET_UP);
  await useCometChatStore.getState().loadCometChat?.();
  whenCustomerLeaves(endChatSession);
  await startService(getAppId());
}

async function logOutEarlierUser(appId: string): Promise<void> {
  await startService(appId);
  const ending = inTurn(async () => {
    if (session.getState().earlierUid) await logOut();
    await ProtectedStorageAsync.removeItem(CHAT_APP_ID);
  });
  // After a refused login the app restarts, which would cut it short.
  if (session.getState().earlierUid) await ending;
}

/**
 * For a customer who leaves: the service keeps a login, and sends its notifications, from run to run. A log-out and a
 * launch wait for this, so a slow service goes on by itself.
 */
export const endEarlierLogin = (appId: string): Promise<void> =>
  Promise.race([logOutEarlierUser(appId), delay(PATIENCE_WITH_EARLIER_LOGIN)]);

/** Nobody waits for it: on some networks a phone never gets its token. */
export async function registerPushNotificationToken(): Promise<void> {
  const user = getChatUser();
  try {
    const token = await pushMessaging.getToken();
    if (!token || !user) return;
    // In turn, or a log-out could overtake it and leave the token with a user who has gone.
    await inTurn(async () => {
      if (getChatUser() !== user) return;
      const platform = Platform.OS === 'ios' ? 'fcm_ios' : 'fcm_android';
      await getChatService().registerPushToken(token, platform, getCredentials()?.PUSH_NOTIFICATION_PROVIDER);
    });
  } catch {
    // The chat works without notifications.
  }
}

/** Rejects, so whoever doesn't wait for it catches. */
export const sendCustomMessage = async (
  doctorId: Id,
  type: CustomMessages,
  extra?: object,
  muid?: string,
): Promise<ICustomMessage> =>
  getChatService().sendCustomMessage({
    receiverId: String(doctorId),
    type: CUSTOM_MESSAGE_TYPE,
    customData: { doctorId, type, ...extra },
    muid,
  });

async function switchTo(uid: string, isSameCustomer: () => boolean, isOver: () => boolean): Promise<IChatUser> {
  const { authToken } = await getChatToken(uid);
  if (isOver()) throw new Error('The chat is taken.');
  const { earlierUid = uid } = session.getState();
  if (getChatUser() || earlierUid !== uid) await logOut();
  await ProtectedStorageAsync.setItem(CHAT_APP_ID, getAppId());
  const user = await getChatService().login({ authToken });
  const successor = isOver() ? getChatUser() : undefined;
  if (isSameCustomer()) session.setState({ user, earlierUid: undefined });
  else await logOut();
  // The service has left them for the one who comes too late.
  if (successor) await loginCometChat(successor.uid);
  if (!isSameCustomer()) throw new CustomerLeftError();
  return user;
}

/** The chat user who is logged in already stays so. */
export function loginCometChat(userId: Id): Promise<IChatUser> {
  const uid = String(userId);
  const isSameCustomer = watchCustomer();
  return inTurn(async (isOver) => {
    if (!isSameCustomer()) throw new CustomerLeftError();
    const present = getChatUser();
    const user = present?.uid === uid ? present : await switchTo(uid, isSameCustomer, isOver);
    // Each time: the phone may get another token during the run.
    void registerPushNotificationToken();
    return user;
  });
}
