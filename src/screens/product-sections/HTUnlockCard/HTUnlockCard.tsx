/*
 * Draws a card with a title, a bulleted list beside a picture, and a button. The content comes in
 * one data object, and a press on the button hands its url and code to the caller, which decides
 * what to do with them. An empty object draws nothing.
 */
import { isEmptyObject } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { softShadow } from '../cardLooks';
import { HTButton } from './HTButton';

export interface IHTUnlockCardProps {
  data?: {
    id?: string;
    /** Names the habit. */
    code?: string;
    action?: string;
    /**
     * A missing url reaches onHTClick as an empty string.
     */
    actionData?: { url?: string };
    title?: string;
    textList?: readonly string[];
    image?: string;
    /** Of the button. */
    label?: string;
  };
  actions?: { onHTClick?: (url: string, code: string) => void };
}

/** Invites the customer to the habit tracker. */
export function HTUnlockCard({ data = {}, actions }: IHTUnlockCardProps) {
  const { id, code = '', actionData, title, textList = [], image, label = '' } = data;
  const styles = useThemedStyleSheet(generateStyles);
  // An object with any key at all passes this test, so data with just an id still draws a card.
  // The check follows the hook, which must run on every render.
  if (isEmptyObject(data)) return null;
  return (
    <View key={id} style={styles.card}>
      <Typography variant="heading-md-bold" style={styles.text}>
        {title}
      </Typography>
      <View style={styles.row}>
        <View style={styles.points}>
          {textList.map((point, index) => (
            <View key={index} style={styles.point}>
              <Typography variant="tag-regular" style={styles.text}>
                •
              </Typography>
              <Typography variant="tag-regular" style={[styles.text, styles.pointText]}>
                {point}
              </Typography>
            </View>
          ))}
        </View>
        <OptimizedImage source={{ uri: image }} viewWidth="HALF" resizeMode="contain" style={styles.picture} />
      </View>
      <View style={styles.row}>
        <HTButton label={label} onClick={() => actions?.onHTClick?.(actionData?.url ?? '', code)} />
      </View>
    </View>
  );
}

/**
 * Takes the whole theme because softShadow needs it. The shadow is spread first, so the card's own
 * values win where both set the same key. The text beside the bullet flexes, so a long point wraps
 * within the column instead of running out of it.
 */
function generateStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    card: {
      ...softShadow(theme),
      alignSelf: 'stretch',
      marginLeft: SIZE[0.5],
      marginRight: SIZE[1],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.PRIMARY[500],
    },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    points: { width: SIZE[22] },
    point: { flexDirection: 'row', marginBottom: SIZE[0.5] },
    pointText: { flex: 1, marginLeft: SIZE[1] },
    text: { color: COLOR.NEUTRALS.WHITE },
    picture: { flexShrink: 1, width: SIZE[20], height: SIZE[19] },
  });
}
