import { useEffect } from 'react';

import { ORIGINS } from '@/config/origins';
import { createChatService } from '@/platform/chat';

import { HOOKS } from '../shell/stores/useCometChatStore';
import { createUIEventHandler } from './uiEventHandler';

function handOverChatParts(): void {
  const { cometChat, setCometChat } = HOOKS.useCometChatStore.getState();
  // Android may mount the root again within a run, and the session lives on.
  if (cometChat.uiKit) return;
  setCometChat({
    uiKit: createChatService(ORIGINS.api),
    uiEventHandler: createUIEventHandler(),
  });
}

export function SecondOpinionMount() {
  useEffect(handOverChatParts, []);
  return null;
}
