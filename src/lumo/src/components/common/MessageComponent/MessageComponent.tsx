/*
 * Draws a message as one flowing text with tappable spans among its words. segmentsOf cuts the
 * message into pieces: one without an id goes in as bare text, one with an id becomes a pressable
 * that hands the id to onPressLink. An empty id still makes a link, since only undefined counts as
 * none.
 */
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';
import CustomPressable from '../CustomPressable';
import Typography from '../Typography';
import { segmentsOf } from './segmentsOf';

interface IMessageComponentProps {
  message: string;
  /** The customer has written it. */
  isUser?: boolean;
  /**
   * Laid over the bubble's own style, so it wins where both set the same thing.
   */
  style?: StyleProp<TextStyle>;
  /**
   * Gets what stands between the braces, "terms" for id={terms}. Without it a link still shows,
   * but a tap does nothing.
   */
  onPressLink?: (id: string) => void;
}

/** One message of a conversation, as a speech bubble. */
export function MessageComponent({ message, isUser = false, style, onPressLink }: IMessageComponentProps) {
  const styles = useThemedStyleSheet(generateStyles, { isUser });
  return (
    <Typography variant="body-base-regular" style={[styles.bubble, style]}>
      {segmentsOf(message).map(({ id, text }, place) =>
        id === undefined ? (
          text
        ) : (
          <CustomPressable key={place} accessibilityRole="link" style={styles.span} onPress={() => onPressLink?.(id)}>
            <Typography variant="body-base-regular" style={styles.link}>
              {text}
            </Typography>
          </CustomPressable>
        ),
      )}
    </Typography>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, { isUser }: { isUser: boolean }) {
  const { BLACK, WHITE } = COLOR.NEUTRALS;
  // The radius at index 0.5 goes to the side where the bubble stands, right for the customer and
  // left for the other party; the far side gets index 1.
  const [left, right] = isUser ? [BORDER_RADIUS[1], BORDER_RADIUS[0.5]] : [BORDER_RADIUS[0.5], BORDER_RADIUS[1]];
  const sender: TextStyle = isUser
    ? { alignSelf: 'flex-end', marginRight: SIZE[1], color: WHITE, backgroundColor: COLOR.PRIMARY[500] }
    : { alignSelf: 'flex-start', marginLeft: SIZE[1], color: BLACK, backgroundColor: convertHexToRGBA(BLACK, 0.1) };
  return StyleSheet.create({
    bubble: {
      ...sender,
      maxWidth: SIZE[34],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      overflow: 'hidden',
      borderTopLeftRadius: left,
      borderBottomLeftRadius: left,
      borderTopRightRadius: right,
      borderBottomRightRadius: right,
    },
    // A phone stands a box on the base line of the text around it; a browser lines up their texts by itself.
    span: {
      alignItems: 'center',
      justifyContent: 'center',
      transform: [{ translateY: Platform.OS === 'web' ? 0 : 5 }],
    },
    link: { color: COLOR.SUCCESS[500] },
  });
}
