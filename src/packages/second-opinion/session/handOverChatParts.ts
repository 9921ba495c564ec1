/*
 * Puts the chat's views, its service, a theme and an event handler into the store from which the
 * session takes its service. A second call in the same run changes nothing, so listeners and
 * logins stay with the one service.
 */
import { ORIGINS } from '@/config/origins';
import { lazyView } from '@/core/lazy';
import { createChatService } from '@/platform/chat';

import { HOOKS } from '../shell/stores/useCometChatStore';
import { createUIEventHandler } from './uiEventHandler';

/**
 * Each import sits in a function, so loading this module doesn't by itself load the conversation
 * or the calls.
 */
const VIEWS = {
  MessageComponent: lazyView(() =>
    import('../chat/conversation/Conversation').then(({ Conversation }) => Conversation),
  ),
  IncomingCallComponent: lazyView(() => import('../call/callViews').then(({ IncomingCall }) => IncomingCall)),
  OngoingCallComponent: lazyView(() => import('../call/callViews').then(({ OngoingCall }) => OngoingCall)),
};

export function handOverChatParts(): void {
  const { cometChat, setCometChat } = HOOKS.useCometChatStore.getState();
  // The session lives as long as the run, and so does its service.
  if (cometChat.uiKit) return;
  setCometChat({
    ...VIEWS,
    uiKit: createChatService(ORIGINS.api),
    theme: { wallpaper: '#EBE6E1' },
    uiEventHandler: createUIEventHandler(),
  });
}
