import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import Typography, { TypographyVariants } from '@/lumo/src/components/core/Typography';
import useThemedStyles, { type ICoreTheme } from '@/lumo/src/components/core/useThemedStyles';

interface IStoryRowProps {
  title?: string;
  /** Between two cards, in size steps. */
  gap: 1 | 2;
  style?: ViewStyle;
  /** The content of each card. */
  children: ReactNode;
}

export const storyPhotoSize = (windowWidth: number) => ({ width: windowWidth * 0.66, height: windowWidth * 0.52 });

/** Customers' stories in frames of one height, under a title. A single one has the whole width. */
export function StoryRow({ title, gap, style, children }: IStoryRowProps) {
  const isSingle = Children.count(children) === 1;
  const [styles] = useThemedStyles(generateStyles, { gap, isSingle });
  const cards = Children.map(children, (card) => <View style={styles.frame}>{card}</View>);
  return (
    <View style={style}>
      {!!title && (
        <Typography accessibilityRole="header" variant={TypographyVariants.SUBHEADING_BOLD} style={styles.title}>
          {title}
        </Typography>
      )}
      {isSingle ? (
        <View style={styles.row}>{cards}</View>
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {cards}
        </ScrollView>
      )}
    </View>
  );
}

const generateStyles = (
  { COLORS, SIZE, WINDOW_DIMENSIONS: { width } }: ICoreTheme,
  { gap, isSingle }: { gap: 1 | 2; isSingle: boolean },
) =>
  StyleSheet.create({
    title: { marginHorizontal: SIZE[2], marginBottom: SIZE[1.5] },
    row: { flexGrow: 1, alignItems: 'stretch', gap: SIZE[gap], paddingHorizontal: SIZE[2], paddingBottom: SIZE[2] },
    frame: {
      width: isSingle ? '100%' : storyPhotoSize(width).width + SIZE[4],
      overflow: 'hidden',
      borderWidth: SIZE[0.12],
      borderRadius: SIZE[2],
      borderColor: COLORS.DIVIDERS.PRIMARY,
    },
  });
