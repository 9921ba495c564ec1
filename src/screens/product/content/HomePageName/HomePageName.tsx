/*
 * Draws a heading with an optional second line and an optional pill below it. The texts and
 * colours come from the entry, and a missing colour is replaced on its own, by black for the
 * headings and by white on the success colour for the pill.
 */
import { StyleSheet, View } from 'react-native';

import { color, record, type Shaped, text } from '@/core/shape';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

export const homePageName = record({
  heading: text,
  subHeading: text,
  /** In a pill. */
  subText: text,
  headingColor: color,
  subHeadingColor: color,
  subTextColor: color,
  subTextBackgroundColor: color,
});

/**
 * This works above the function because function declarations are hoisted; as a const arrow
 * function it would fail when the module loads.
 */
export const HomePageNameContainer = behindShape(homePageName, HomePageName);

/** The heading of a page, or of a stretch of it. */
export function HomePageName({ heading, subHeading, subText, ...colors }: Shaped<typeof homePageName>) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, SUCCESS } = useTheme().DLS.COLOR;
  // The heading carries the block: a subHeading or subText without it shows nothing. The hooks
  // stand above this return so that they run at each render.
  if (!heading) return null;
  return (
    <View testID="home-page-name-container" style={styles.block}>
      <Typography variant="heading-sm-bold" color={colors.headingColor ?? NEUTRALS.BLACK}>
        {heading}
      </Typography>
      {!!subHeading && (
        <Typography variant="subheading-bold" color={colors.subHeadingColor ?? NEUTRALS.BLACK}>
          {subHeading}
        </Typography>
      )}
      {!!subText && (
        <View style={[styles.pill, { backgroundColor: colors.subTextBackgroundColor ?? SUCCESS[500] }]}>
          <Typography variant="tag-bold" color={colors.subTextColor ?? NEUTRALS.WHITE}>
            {subText}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * Without alignSelf the pill would stretch across the block instead of fitting its text.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    block: { width: '100%', gap: SIZE[1], padding: SIZE[2] },
    pill: { alignSelf: 'flex-start', paddingHorizontal: SIZE[1.5], paddingVertical: SIZE[0.5], borderRadius: SIZE[2] },
  });
