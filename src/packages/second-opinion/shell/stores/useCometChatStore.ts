import type { ComponentType } from 'react';
import { create } from 'zustand';

/** What the chat service lends the consultation screens. */
export interface IChatParts {
  IncomingCallComponent?: ComponentType<never>;
  MessageComponent?: ComponentType<never>;
  OngoingCallComponent?: ComponentType<never>;
  uiKit?: unknown;
  theme?: unknown;
  uiEventHandler?: unknown;
}

interface ICometChatStore {
  cometChat: IChatParts;
  setCometChat: (parts: IChatParts) => void;
}

export const useCometChatStore = create<ICometChatStore>((set) => ({
  cometChat: {},
  setCometChat: (cometChat) => set({ cometChat }),
}));

export const getIncomingCallComponent = ({ cometChat }: ICometChatStore) => cometChat.IncomingCallComponent;
export const getOngoingCallComponent = ({ cometChat }: ICometChatStore) => cometChat.OngoingCallComponent;
export const getMessageComponent = ({ cometChat }: ICometChatStore) => cometChat.MessageComponent;
export const getTheme = ({ cometChat }: ICometChatStore) => cometChat.theme;
export const getUIKit = ({ cometChat }: ICometChatStore) => cometChat.uiKit;
export const getUIEventHandler = ({ cometChat }: ICometChatStore) => cometChat.uiEventHandler;

/** What whoever mounts the package has to fill, once. */
export const HOOKS = { useCometChatStore };
