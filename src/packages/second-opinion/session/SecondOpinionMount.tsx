import { useEffect } from 'react';

import { ORIGINS } from '@/config/origins';
import { lazyView } from '@/core/lazy';
import { createChatService } from '@/platform/chat';

import { HOOKS } from '../shell/stores/useCometChatStore';
import { createUIEventHandler } from './uiEventHandler';

// The mount is part of every launch, and few launches lead to a consultation.
const VIEWS = {
  MessageComponent: lazyView(() =>
    import('../chat/conversation/Conversation').then(({ Conversation }) => Conversation),
  ),
  IncomingCallComponent: lazyView(() => import('../call/callViews').then(({ IncomingCall }) => IncomingCall)),
  OngoingCallComponent: lazyView(() => import('../call/callViews').then(({ OngoingCall }) => OngoingCall)),
};

function handOverChatParts(): void {
  const { cometChat, setCometChat } = HOOKS.useCometChatStore.getState();
  // Android may mount the root again within a run, and the session lives on.
  if (cometChat.uiKit) return;
  setCometChat({
    ...VIEWS,
    uiKit: createChatService(ORIGINS.api),
    uiEventHandler: createUIEventHandler(),
  });
}

export function SecondOpinionMount() {
  useEffect(handOverChatParts, []);
  return null;
}
