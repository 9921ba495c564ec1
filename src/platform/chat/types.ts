export interface IChatUser {
  uid: string;
  name: string;
  avatar?: string;
}

/** As its members see it. A consultation's group bears the doctor's name and picture. */
export interface IChatGroup {
  guid: string;
  name: string;
  icon?: string;
}

export interface IAttachment {
  url: string;
  name?: string;
}

interface IInGroup {
  guid: string;
  /** Chosen by the sender. The service stores a message once, however often it is sent under this id. */
  muid: string;
}

export type ITextDraft = IInGroup & { category: 'message'; type: 'text'; text: string };
export type IMediaDraft = IInGroup & { category: 'message'; type: 'image' | 'video'; attachment: IAttachment };

/** A document or a voice message. Only ever received. */
type IFileContent = IInGroup & { category: 'message'; type: 'file' | 'audio'; attachment: IAttachment };

interface IMemberNotice extends IInGroup {
  category: 'action';
  type: 'groupMember';
  action: 'joined' | 'left' | 'added' | 'kicked';
  actionOn?: IChatUser;
  /** The notice in the service's words. */
  message: string;
}

export type IMessageContent = ITextDraft | IMediaDraft | IFileContent | IMemberNotice;

/** A message of a group as the service has stored it. */
export type IChatMessage = IMessageContent & {
  /** Higher for a later message. */
  id: number;
  sender: IChatUser;
  /** In ISO form. */
  sentAt: string;
};

interface ICustomDraft {
  /** A user, never a group. */
  receiverId: string;
  type: string;
  customData: Readonly<Record<string, unknown>>;
  /** As that of other messages, for one that may be sent again. */
  muid?: string;
}

/** Only `sender` is vouched for by the service. */
export type ICustomMessage = ICustomDraft & { sender: IChatUser };

export type CallStatus = 'initiated' | 'ongoing' | 'rejected' | 'cancelled' | 'ended';

/** A plain record of functions, since it travels as a route parameter. */
export interface ICall {
  getStatus: () => CallStatus;
  getSessionId: () => string;
  getCallInitiator: () => IChatUser;
}

export interface IMessageListener {
  onCustomMessageReceived?: (message: ICustomMessage) => void;
  /** What others have added to any of the user's groups. */
  onMessageReceived?: (message: IChatMessage) => void;
}

export interface ICallListener {
  onIncomingCallReceived?: (call: ICall) => void;
  /** Also when it was this user who ended it. */
  onCallEndedMessageReceived?: (call: ICall) => void;
  onIncomingCallCancelled?: (call: ICall) => void;
}

interface IChatSettings {
  appId: string;
  region: string;
  autoEstablishSocketConnection: boolean;
}

type PushPlatform = 'fcm_android' | 'fcm_ios';

/** The chat service (CometChat). Every failure rejects. Listeners hear only while somebody is logged in. */
export interface IChatService {
  /** Resolves with the `uid` that an earlier run has left logged in. Their notifications outlast another's login. */
  init: (settings: IChatSettings) => Promise<string | undefined>;
  /** The token is good for one user, and comes from our back end. */
  login: (credentials: { authToken: string }) => Promise<IChatUser>;
  /** Nothing arrives from the moment of the call, whatever its outcome. */
  logout: () => Promise<void>;
  registerPushToken: (token: string, platform: PushPlatform, providerId?: string) => Promise<void>;
  unregisterPushToken: () => Promise<void>;

  getGroup: (guid: string) => Promise<IChatGroup>;
  /** The latest ones before the message `before`, or of all; the oldest first. */
  fetchPreviousMessages: (guid: string, page: { limit: number; before?: number }) => Promise<readonly IChatMessage[]>;
  sendMessage: (message: ITextDraft) => Promise<IChatMessage>;
  sendMediaMessage: (message: IMediaDraft) => Promise<IChatMessage>;
  sendCustomMessage: (message: ICustomDraft) => Promise<ICustomMessage>;
  addMessageListener: (id: string, listener: IMessageListener) => void;
  removeMessageListener: (id: string) => void;

  acceptCall: (sessionId: string) => Promise<void>;
  rejectCall: (sessionId: string, status: 'rejected') => Promise<void>;
  endCall: (sessionId: string) => Promise<void>;
  addCallListener: (id: string, listener: ICallListener) => void;
  removeCallListener: (id: string) => void;
}
