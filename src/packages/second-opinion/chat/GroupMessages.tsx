/*
 * Draws the conversation with a component taken from the chat store rather than imported, adding
 * the message templates and the configured back icon to the caller's props. Until the store has
 * that component, nothing is drawn. The menu button for the header is here too, as both kinds of
 * chat use it.
 */
import { createElement } from 'react';

import IconButton from '@/lumo/src/components/core/IconButton';
import { MoreIcon } from '@/lumo/src/components/core/icons';

import type { IMessagesProps } from '../session/chatParts';
import { getMessageComponent, useCometChatStore } from '../shell/stores/useCometChatStore';
import { getConfig, useDynamicConfigStore } from '../shell/stores/useDynamicConfigStore';
import { useCometChatTemplate } from './conversation/useCometChatTemplate';

/** The conversation view that the root has handed over, set up as the live chat and the archive both have it. */
export function GroupMessages(props: Omit<IMessagesProps, 'templates' | 'backIcon'>) {
  const MessageComponent = useCometChatStore(getMessageComponent);
  const backIcon = useDynamicConfigStore(getConfig)?.assets?.images?.backBlack;
  const { templates } = useCometChatTemplate();
  return MessageComponent ? createElement(MessageComponent, { ...props, templates, backIcon }) : null;
}

/**
 * The wrapper keeps the press event from reaching `onPress`, which takes no argument.
 */
export const MenuButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton accessibilityLabel="Consultation menu" onPress={() => onPress()}>
    <MoreIcon size={24} />
  </IconButton>
);
