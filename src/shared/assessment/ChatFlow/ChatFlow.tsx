import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { MessageItem } from './MessageItem';

interface IChatMessage {
  /** Simple HTML. */
  text?: string;
  /** "api" is the doctor's side. */
  source?: string;
  avatarIcon?: string;
}

interface IChatFlowProps {
  state?: {
    messages?: readonly IChatMessage[];
    userName?: string;
    /** False shows all messages at once. */
    shouldDelayRendering?: boolean;
    /** False leaves no pause between them. */
    shouldShowDelay?: boolean;
    isGenericBackground?: boolean;
  };
  actions?: {
    onMessagesRendered?: () => void;
    /** Told after each pause. */
    updateCurrentQuestionState?: (report: { messagesRendered: boolean; questionAnswered: boolean }) => void;
  };
}

const PAUSE_MS = 1000;

/** The doctor's messages, one more each second. The last gets its second too, before they count as shown. */
export function ChatFlow({ state = {}, actions }: IChatFlowProps) {
  const { messages = [], userName, shouldDelayRendering = true, shouldShowDelay = true, isGenericBackground } = state;
  const [pauses, setPauses] = useState(0);
  const isOver = !shouldDelayRendering || pauses >= messages.length;

  const onPauseOver = useEffectEvent(() => {
    setPauses((count) => count + 1);
    actions?.updateCurrentQuestionState?.({ messagesRendered: false, questionAnswered: false });
  });
  const onOver = useEffectEvent(() => {
    actions?.onMessagesRendered?.();
  });
  useEffect(() => {
    if (isOver) return onOver();
    const timer = setInterval(() => onPauseOver(), shouldShowDelay ? PAUSE_MS : 0);
    return () => clearInterval(timer);
  }, [isOver, shouldShowDelay]);

  if (messages.length === 0) return null;
  return (
    <View aria-live={shouldDelayRendering ? 'polite' : undefined}>
      {(isOver ? messages : messages.slice(0, pauses + 1)).map(({ text, avatarIcon }, index) => (
        <MessageItem
          key={index}
          state={{ text, avatarIcon, userName, isGenericBackground, showAvatar: index === messages.length - 1 }}
        />
      ))}
    </View>
  );
}
