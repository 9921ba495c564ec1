/*
 * Draws the title with its icon on one line and the description below it, its highlighted end in
 * another text variant. The colours come from the data or else from the theme's brand text.
 */
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { welcomeHeader } from './shape';

export type IHabitWelcomeHeaderProps = Shaped<typeof welcomeHeader>;

/**
 * The highlight is nested in the description and follows it directly, with no space added. "Day "
 * and "3" read "Day 3", but "Day" and "3" would read "Day3", so the data has to bring the space.
 */
export function HabitWelcomeHeader({ title, description, highlightedDescription, ...look }: IHabitWelcomeHeaderProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BRAND_TEXT } = useTheme().DLS.COLOR.TEXT;
  const { iconUrl, titleColor = BRAND_TEXT, descriptionColor = BRAND_TEXT } = look;
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <Typography variant="heading-md-bold" color={titleColor} style={styles.title}>
          {title}
        </Typography>
        <OptimizedImage source={{ uri: iconUrl }} viewWidth="SMALL" resizeMode="contain" style={styles.icon} />
      </View>
      <Typography variant="subheading-light" color={descriptionColor}>
        {description}
        <Typography variant="subheading-regular" color={descriptionColor}>
          {highlightedDescription}
        </Typography>
      </Typography>
    </View>
  );
}

/**
 * Only the title may shrink, so a long one wraps and leaves the icon its full size.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    header: { gap: SIZE[0.5], paddingHorizontal: SIZE[2] },
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    title: { flexShrink: 1 },
    icon: { width: SIZE[3], height: SIZE[3] },
  });
