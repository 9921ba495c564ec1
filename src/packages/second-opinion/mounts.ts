import { useEffect } from 'react';

import { HOOKS } from './shell/stores/useCometChatStore';

const loadCometChat = () => import('./session/handOverChatParts').then(({ handOverChatParts }) => handOverChatParts());

/** Part of every launch, and few launches lead to a consultation: the chat's code waits for the first one. */
function SecondOpinionMount() {
  useEffect(() => HOOKS.useCometChatStore.setState({ loadCometChat }), []);
  return null;
}

export const mounts = { SecondOpinionMount: () => SecondOpinionMount };
