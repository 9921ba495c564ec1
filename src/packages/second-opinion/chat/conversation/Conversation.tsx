import { View } from 'react-native';

import { AboveKeyboard } from '@/lumo/src/components/common/AboveKeyboard';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import IconButton from '@/lumo/src/components/core/IconButton';
import { BackIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { IMessagesProps } from '../../session/chatParts';
import { textMessage } from '../../session/useCometChat';
import { getTheme, useCometChatStore } from '../../shell/stores/useCometChatStore';
import { Composer } from './Composer';
import { generateStyles } from './conversation.styles';
import { MessageList } from './MessageList';

/** Header, messages and composer of a group. */
export function Conversation({ onBack, backIcon, headerOptions, banner, cover, ...list }: IMessagesProps) {
  const { group, onSendMessage } = list;
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  const theme = useCometChatStore(getTheme);
  return (
    <AboveKeyboard>
      <View style={styles.header}>
        <IconButton accessibilityLabel="Back" onPress={() => onBack()}>
          {backIcon ? <OptimizedImage source={{ uri: backIcon }} style={styles.backIcon} /> : <BackIcon size={24} />}
        </IconButton>
        <Avatar text={group.name} image={group.icon} size={SIZE[4.5]} />
        <Typography role="heading" variant="subheading-bold" numberOfLines={1} style={styles.name}>
          {group.name}
        </Typography>
        {headerOptions}
      </View>
      {banner}
      <View style={[styles.messages, { backgroundColor: theme?.wallpaper }]}>
        <MessageList key={group.guid} {...list} />
        {cover}
      </View>
      {onSendMessage && (
        <Composer key={group.guid} guid={group.guid} onSend={(text) => onSendMessage(textMessage(group.guid, text))} />
      )}
    </AboveKeyboard>
  );
}
