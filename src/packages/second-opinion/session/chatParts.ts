import type { ComponentType, ReactNode } from 'react';

import type {
  ICall,
  ICallSettings,
  IChatGroup,
  IChatMessage,
  IChatService,
  IMessageContent,
  ITextDraft,
} from '@/platform/chat';

/** How the conversation draws one kind of message. */
export interface IMessageTemplate {
  category: IMessageContent['category'];
  type: IMessageContent['type'];
  ContentView: ComponentType<{ message: IMessageContent }>;
}

/** What has become of a message that the patient wrote. */
export type ISentEvent =
  | { status: 'inprogress' | 'error'; message: ITextDraft }
  | { status: 'success'; message: IChatMessage };

export interface IUIEventHandler {
  emitMessageEvent: (name: 'ccMessageSent', event: ISentEvent) => void;
  /** Returns what removes the listener. */
  addMessageListener: (listeners: { ccMessageSent: (event: ISentEvent) => void }) => () => void;
}

export interface IMessagesProps {
  group: IChatGroup;
  templates: readonly IMessageTemplate[];
  onBack: () => void;
  /** Address of a picture. */
  backIcon?: string;
  /** At the end of the header. */
  headerOptions?: ReactNode;
  /** Between header and messages. */
  banner?: ReactNode;
  /** Laid over the messages. */
  cover?: ReactNode;
  hideAvatars?: boolean;
  /** Without it there is no composer. Also called to send a failed message again. */
  onSendMessage?: (message: ITextDraft) => void;
}

export interface IIncomingCallProps {
  call: ICall;
  acceptButtonText: string;
  declineButtonText: string;
  onAccept: () => void;
  onDecline: () => void;
}

export interface IOngoingCallProps {
  call: ICall;
  callSettings: ICallSettings & {
    onCallEndButtonPressed: () => void;
    /** Not by this patient. */
    onCallEnded: () => void;
  };
}

/** What a conversation looks like beyond the brand's own look. */
interface IChatTheme {
  wallpaper: string;
}

/** What the consultation screens are lent of the chat. */
export interface IChatParts {
  IncomingCallComponent: ComponentType<IIncomingCallProps>;
  MessageComponent: ComponentType<IMessagesProps>;
  OngoingCallComponent: ComponentType<IOngoingCallProps>;
  uiKit: IChatService;
  theme: IChatTheme;
  uiEventHandler: IUIEventHandler;
}
