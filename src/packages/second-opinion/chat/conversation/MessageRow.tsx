import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { memo } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import Avatar from '@/lumo/src/components/core/Avatar';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { ITextDraft } from '@/platform/chat';

import type { IMessageTemplate } from '../../session/chatParts';
import { generateStyles } from './conversation.styles';
import type { IEntry } from './entries';

type IMessageRowProps = IEntry & {
  ContentView: IMessageTemplate['ContentView'];
  isOwn: boolean;
  hideAvatar?: boolean;
  onResend?: (message: ITextDraft) => void;
};

const timeOf = (sentAt: string) => format(sentAt, isToday(sentAt) ? 'h:mm a' : 'd MMM, h:mm a');

/** By hand: a list draws all its rows again when one is added. */
export const MessageRow = memo(function MessageRow(props: IMessageRowProps) {
  const { ContentView, isOwn, hideAvatar, onResend } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { SIZE } = useTheme().DLS;
  const content = <ContentView message={props.message} />;

  if (props.status === 'error') {
    const { message } = props;
    return (
      <View style={[styles.row, styles.ownRow]}>
        <CustomPressable
          accessibilityHint="Sends the message again"
          style={[styles.bubble, styles.ownBubble, styles.failedBubble]}
          onPress={() => onResend?.(message)}
        >
          {content}
          <Typography role="alert" variant="tag-bold" style={styles.notSent}>
            Not sent
          </Typography>
        </CustomPressable>
      </View>
    );
  }

  const sent = props.status === 'success' ? props.message : undefined;
  if (sent?.category === 'action') {
    return (
      <View style={styles.notice}>
        {content}
        <Typography variant="x-small" style={styles.noticeText}>
          {timeOf(sent.sentAt)}
        </Typography>
      </View>
    );
  }

  return (
    <View style={[styles.row, isOwn && styles.ownRow]}>
      {!isOwn && !hideAvatar && <Avatar text={sent?.sender.name} image={sent?.sender.avatar} size={SIZE[4]} />}
      <View style={[styles.bubble, isOwn && styles.ownBubble]}>
        {content}
        <Typography variant="x-small" style={styles.time}>
          {sent ? timeOf(sent.sentAt) : 'Sending…'}
        </Typography>
      </View>
    </View>
  );
});
