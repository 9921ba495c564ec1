import { create } from 'zustand';

import type { IChatParts } from '../../session/chatParts';

interface ICometChatStore {
  cometChat: Partial<IChatParts>;
  /** Hands the parts over. Only a root that wants consultations offers it. */
  loadCometChat?: () => Promise<void>;
  setCometChat: (parts: Partial<IChatParts>) => void;
}

export const useCometChatStore = create<ICometChatStore>((set) => ({
  cometChat: {},
  setCometChat: (cometChat) => set({ cometChat }),
}));

export const getIncomingCallComponent = ({ cometChat }: ICometChatStore) => cometChat.IncomingCallComponent;
export const getOngoingCallComponent = ({ cometChat }: ICometChatStore) => cometChat.OngoingCallComponent;
export const getMessageComponent = ({ cometChat }: ICometChatStore) => cometChat.MessageComponent;
export const getUIKit = ({ cometChat }: ICometChatStore) => cometChat.uiKit;
export const getTheme = ({ cometChat }: ICometChatStore) => cometChat.theme;
export const getUIEventHandler = ({ cometChat }: ICometChatStore) => cometChat.uiEventHandler;

/** What whoever mounts the package has to fill, once. */
export const HOOKS = { useCometChatStore };
