import { useEffect, useRef } from 'react';
import { ActivityIndicator, FlatList, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import type { IMessagesProps } from '../../session/chatParts';
import { getChatUser } from '../../session/chatSession';
import { generateStyles } from './conversation.styles';
import type { IEntry } from './entries';
import { MessageRow } from './MessageRow';
import { useConversation } from './useConversation';

type IMessageListProps = Pick<IMessagesProps, 'group' | 'templates' | 'hideAvatars' | 'onSendMessage'>;

/** Upside down, so that it opens at the latest message and earlier ones are added without a jump. */
export function MessageList({ group, templates, hideAvatars, onSendMessage }: IMessageListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { entries, isLoading, hasFailed, loadEarlier, retry } = useConversation(group.guid);
  const list = useRef<FlatList<IEntry>>(null);

  const latest = entries[0]?.message.muid;
  useEffect(() => {
    if (latest) list.current?.scrollToOffset({ offset: 0 });
  }, [latest]);

  function renderEntry({ item }: { item: IEntry }) {
    const { category, type } = item.message;
    const template = templates.find((it) => it.category === category && it.type === type);
    if (!template) return null;
    return (
      <MessageRow
        {...item}
        ContentView={template.ContentView}
        isOwn={item.status !== 'success' || item.message.sender.uid === getChatUser()?.uid}
        hideAvatar={hideAvatars}
        onResend={item.status === 'error' ? onSendMessage : undefined}
      />
    );
  }

  return (
    <FlatList
      ref={list}
      inverted
      testID="conversation"
      data={entries}
      keyExtractor={({ message }) => message.muid}
      renderItem={renderEntry}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      onEndReached={loadEarlier}
      ListFooterComponent={
        <View style={styles.earlier}>
          {isLoading && <ActivityIndicator color={PRIMARY[500]} accessibilityLabel="Loading messages" />}
          {hasFailed && (
            <>
              <Typography variant="body-base-regular">Could not load the messages.</Typography>
              <Button variant="tertiary" size="medium" label="Try again" onPress={retry} />
            </>
          )}
        </View>
      }
    />
  );
}
