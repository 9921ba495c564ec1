import type { CallStatus, IChatMessage, IChatUser, ICustomMessage } from './types';

export interface IStandInCall {
  sessionId: string;
  status: CallStatus;
  initiator: IChatUser;
}

/** What the stand-in back end has for a chat user. */
export type IChatEvent =
  | { kind: 'message'; message: IChatMessage }
  | { kind: 'custom'; message: ICustomMessage }
  | { kind: 'call'; call: IStandInCall };
