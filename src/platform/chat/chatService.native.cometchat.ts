/*
 * Serves the app's chat interface through the chat kit: requests build the kit's own objects, and
 * what comes back is turned into plain data by the readers in `kitMessages`. `ask` is used where
 * an answer is awaited, `tell` where listeners come and go. Two things are shared: `isLoggedIn`,
 * which `login` and `logout` switch and without which listeners stay silent, and the last known
 * status of calls, which requests and call events both write. The kit has to be set up by `init`
 * before the rest is of use.
 */
import type { CometChat } from '@cometchat/chat-sdk-react-native';

import type { createChatService as createStandIn } from './chatService';
import { readCustomMessage, readMessage, readUser } from './kitMessages';
import { callsKit, chatKit } from './kits';
import type { CallStatus, IAttachment, ICall, IChatMessage, IMediaDraft } from './types';

const { tell, ask } = chatKit;

/** Milliseconds. The caller has long given up by then, but has to hear of a late call or login: it ends what isn't wanted. */
const LATEST_ANSWER = 300_000;

/** The service wants to be told what kind of file lies at the address. */
function describeFile({ url, name }: IAttachment, type: IMediaDraft['type']) {
  // Takes the ending before a query or hash, in small letters: "rash.JPG?signature=a.b" gives
  // "jpg" and "image/jpeg". An address without one counts as mp4 for a video and as jpg for the
  // rest.
  const extension = /\.(\w+)(?:[?#].*)?$/.exec(url)?.[1]?.toLowerCase() ?? (type === 'video' ? 'mp4' : 'jpg');
  const mimeType = `${type}/${extension === 'jpg' ? 'jpeg' : extension}`;
  return { url, name: name ?? `${type}.${extension}`, extension, mimeType };
}

/**
 * The reader gives nothing for kinds it doesn't know, but a sender needs the stored message with
 * its id, so here that is a failure.
 */
function readSent(sent: CometChat.BaseMessage): IChatMessage {
  const message = readMessage(sent);
  if (!message) throw new Error('The chat has stored something else than was sent.');
  return message;
}

/** A short page tells the caller that there are no more, so what can't be shown is made up for. */
async function fillPage(request: CometChat.MessagesRequest, limit: number): Promise<IChatMessage[]> {
  // Each fetch goes further back, so its messages go in front. The end of the history shows in the
  // raw count, not in what could be read. With a limit of 2, a first fetch with one unreadable
  // message leaves [4], the next makes it [1, 2, 4], and [2, 4] is returned; 1 can still be
  // fetched with `before`.
  let page: IChatMessage[] = [];
  for (;;) {
    const earlier = await request.fetchPrevious();
    page = [...earlier.flatMap((message) => readMessage(message) ?? []), ...page];
    if (earlier.length < limit || page.length >= limit) return page.slice(-limit);
  }
}

export const createChatService: typeof createStandIn = () => {
  // By session id. Calls already handed out look their status up here, so they change along with
  // it.
  const callStatuses = new Map<string, CallStatus>();
  // The kit resumes the login of an earlier run by itself, and goes on delivering until its log-out has ended.
  let isLoggedIn = false;

  // Makes the kit's handler for one kind of call event. The status is stored before the listener
  // runs, so `getStatus` is already right inside it, and it is stored even when nobody listens.
  const hearCall = (status: CallStatus, listener?: (call: ICall) => void) => (call: CometChat.Call) => {
    if (!isLoggedIn) return;
    const sessionId = call.getSessionId();
    callStatuses.set(sessionId, status);
    listener?.({
      getStatus: () => callStatuses.get(sessionId) ?? 'ended',
      getSessionId: () => sessionId,
      getCallInitiator: () => readUser(call.getCallInitiator()),
    });
  };

  return {
    // Resolves to the id of the user whose login the kit has resumed, or to undefined. That alone
    // opens no listener: `isLoggedIn` stays false until `login` is called.
    init: ({ appId, region, autoEstablishSocketConnection }) =>
      ask(async ({ CometChat: kit }) => {
        const settings = new kit.AppSettingsBuilder().setRegion(region);
        await kit.init(appId, settings.autoEstablishSocketConnection(autoEstablishSocketConnection).build());
        // Not awaited: the chat's start-up doesn't wait for the calls kit.
        callsKit.tell(({ CometChatCalls: calls }) =>
          calls.init(new calls.CallAppSettingsBuilder().setAppId(appId).setRegion(region).build()),
        );
        return (await kit.getLoggedinUser())?.getUid();
      }),
    async login({ authToken }) {
      const user = await ask(({ CometChat: kit }) => kit.login(authToken), LATEST_ANSWER);
      // Set after the answer, so a failed login leaves the listeners silent.
      isLoggedIn = true;
      return readUser(user);
    },
    async logout() {
      // Before the request, so that nothing is delivered while it runs or after it has failed.
      isLoggedIn = false;
      await ask(({ CometChat: kit }) => kit.logout());
    },
    registerPushToken: (token, platform, providerId) =>
      ask(async ({ CometChatNotifications: kit }) => {
        // Whatever isn't "fcm_ios" is registered as Android.
        const { FCM_REACT_NATIVE_IOS: ios, FCM_REACT_NATIVE_ANDROID: android } = kit.PushPlatforms;
        await kit.registerPushToken(token, platform === 'fcm_ios' ? ios : android, providerId);
      }),
    async unregisterPushToken() {
      await ask(({ CometChatNotifications: kit }) => kit.unregisterPushToken());
    },

    async getGroup(guid) {
      const group = await ask(({ CometChat: kit }) => kit.getGroup(guid));
      return { guid: group.getGuid(), name: group.getName(), icon: group.getIcon() };
    },
    fetchPreviousMessages: (guid, { limit, before }) =>
      ask(({ CometChat: kit }) => {
        // Without `before` the page holds the latest messages.
        const request = new kit.MessagesRequestBuilder().setGUID(guid).setLimit(limit);
        return fillPage((before === undefined ? request : request.setMessageId(before)).build(), limit);
      }),
    sendMessage: ({ guid, muid, text }) =>
      ask(async ({ CometChat: kit }) => {
        const message = new kit.TextMessage(guid, text, kit.RECEIVER_TYPE.GROUP);
        // The sender's own id comes back with the stored message, which lets the two be matched.
        message.setMuid(muid);
        return readSent(await kit.sendMessage(message));
      }),
    sendMediaMessage: ({ guid, muid, type, attachment }) =>
      ask(async ({ CometChat: kit }) => {
        const message = new kit.MediaMessage(guid, '', type, kit.RECEIVER_TYPE.GROUP);
        message.setMuid(muid);
        // The file already lies at an address, so it is described rather than uploaded.
        message.setAttachment(new kit.Attachment(describeFile(attachment, type)));
        return readSent(await kit.sendMediaMessage(message));
      }),
    sendCustomMessage: ({ receiverId, type, customData, muid }) =>
      ask(async ({ CometChat: kit }) => {
        const message = new kit.CustomMessage(receiverId, kit.RECEIVER_TYPE.USER, type, customData);
        if (muid) message.setMuid(muid);
        // This one goes to a user, and `readSent` would refuse it, since `readMessage` takes group
        // messages alone.
        return readCustomMessage((await kit.sendCustomMessage(message)) as CometChat.CustomMessage);
      }),
    addMessageListener: (id, { onMessageReceived, onCustomMessageReceived }) =>
      tell(({ CometChat: kit }) => {
        function hear(received: CometChat.BaseMessage): void {
          // False when logged out, undefined when it can't be shown; both are dropped.
          const message = isLoggedIn && readMessage(received);
          if (message) onMessageReceived?.(message);
        }
        function hearCustom(received: CometChat.CustomMessage): void {
          // Custom messages to a group are passed over.
          if (isLoggedIn && received.getReceiverType() === 'user')
            onCustomMessageReceived?.(readCustomMessage(received));
        }
        kit.addMessageListener(
          id,
          new kit.MessageListener({
            onTextMessageReceived: hear,
            onMediaMessageReceived: hear,
            onCustomMessageReceived: hearCustom,
          }),
        );
        // News of members comes through a listener of its own kind. It shares the id, so
        // `removeMessageListener` can take both away.
        kit.addGroupListener(
          id,
          new kit.GroupListener({
            onGroupMemberJoined: hear,
            onGroupMemberLeft: hear,
            onGroupMemberKicked: hear,
            onMemberAddedToGroup: hear,
          }),
        );
      }),
    removeMessageListener: (id) =>
      tell(({ CometChat: kit }) => {
        kit.removeMessageListener(id);
        kit.removeGroupListener(id);
      }),

    async acceptCall(sessionId) {
      await ask(({ CometChat: kit }) => {
        // It hears of no call's end in the background, and takes no other one until it has.
        kit.clearActiveCall();
        return kit.acceptCall(sessionId);
      }, LATEST_ANSWER);
      // Reached once the kit has agreed; a failed acceptance leaves the status as it was.
      callStatuses.set(sessionId, 'ongoing');
    },
    async rejectCall(sessionId, status) {
      await ask(({ CometChat: kit }) => kit.rejectCall(sessionId, status));
      callStatuses.set(sessionId, status);
    },
    async endCall(sessionId) {
      // The kit ends no call whose acceptance it hasn't heard of, but declines any.
      await ask(({ CometChat: kit }) =>
        (kit.getActiveCall() as CometChat.Call | null)
          ? kit.endCall(sessionId)
          : kit.rejectCall(sessionId, kit.CALL_STATUS.REJECTED),
      );
      // Ended for the app either way, even where the service was told "rejected".
      callStatuses.set(sessionId, 'ended');
    },
    // The kit's three events become the statuses "initiated", "cancelled" and "ended".
    addCallListener: (id, listener) =>
      tell(({ CometChat: kit }) =>
        kit.addCallListener(
          id,
          new kit.CallListener({
            onIncomingCallReceived: hearCall('initiated', listener.onIncomingCallReceived),
            onIncomingCallCancelled: hearCall('cancelled', listener.onIncomingCallCancelled),
            onCallEndedMessageReceived: hearCall('ended', listener.onCallEndedMessageReceived),
          }),
        ),
      ),
    removeCallListener: (id) => tell(({ CometChat: kit }) => kit.removeCallListener(id)),
  };
};
