import type { ComponentType } from 'react';

export interface ICallSettings {
  /** The kit's own buttons. */
  enableDefaultLayout: boolean;
  startRecordingOnCallStart: boolean;
  startWithVideoMuted: boolean;
}

export interface IVideoCallProps extends ICallSettings {
  sessionId: string;
  /** The other one is there. Until then the kit has no button that ends the call. */
  onConnected: () => void;
  onEndPressed: () => void;
  /** The other one has left, or the connection is lost for good. */
  onEnded: () => void;
  onFailed: () => void;
}

/** Sound and picture of a call, for as long as it is mounted. Null where there is no kit for them. */
export const VideoCall = null as ComponentType<IVideoCallProps> | null;

/** Asks the customer. Without the microphone there is no call. */
export const requestCallPermissions = (): Promise<boolean> => Promise.resolve(true);
