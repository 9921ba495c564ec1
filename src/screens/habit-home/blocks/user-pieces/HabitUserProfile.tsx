/*
 * Draws a row with a picture and, beside it, a name with an optional level. It is a plain
 * component that takes its props directly, without a shape in front of it, so the caller answers
 * for the values. The name's line is drawn in any case, the level's only when there is text.
 */
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

export interface IHabitUserProfileProps {
  name?: string;
  image?: string;
  level?: string;
}

/** The customer, and how far they have come in the programme. */
export function HabitUserProfile({ name, image, level }: IHabitUserProfileProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.line}>
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Typography variant="heading-sm-bold" style={styles.text}>
          {name}
        </Typography>
        {!!level && (
          <Typography variant="body-base-regular" style={styles.text}>
            {level}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long name wrap within the row; without it the texts would keep their full
 * width and run past the edge. The picture keeps its fixed size.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2] },
    picture: { width: SIZE[8], height: SIZE[8], borderRadius: SIZE[4] },
    texts: { flexShrink: 1 },
    text: { color: COLOR.NEUTRALS.BLACK },
  });
