/*
 * Draws a count in heading type beside a title and a subtitle, in a bordered box with rounded
 * lower corners. It takes three ready strings and checks none of them; its container turns loose
 * data into those strings first.
 */
import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

export type IStreak = Record<'streakCount' | 'title' | 'subtitle', string>;

export function StreakIndicator({ state: { streakCount, title, subtitle } }: { state: IStreak }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  return (
    <View style={styles.row}>
      <Typography variant="heading-sm-bold" color={PRIMARY[500]} testID="streakCount">
        {streakCount}
      </Typography>
      <View style={styles.texts}>
        <Typography variant="body-base-bold" testID="streakIndicatorTitle">
          {title}
        </Typography>
        <Typography variant="tag-regular" testID="streakIndicatorSubTitle">
          {subtitle}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The width for the top side overrides the general border width, so the two belong together. With
 * a flex of 1 the texts take the width that the count leaves, and long ones wrap instead of
 * running out of the box.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    // Open at the top: it hangs from what is above it.
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      marginHorizontal: SIZE[2],
      padding: SIZE[2],
      borderWidth: STROKE[3],
      borderTopWidth: 0,
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderBottomLeftRadius: BORDER_RADIUS[2],
      borderBottomRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    texts: { flex: 1, gap: SIZE[0.5] },
  });
