/*
 * Builds the styles of the filter pills from the theme and describes which of them a page may
 * override.
 */
import { StyleSheet } from 'react-native';

import { color, record, textStyle, viewStyle } from '@/core/shape';
import type { ITheme } from '@/lumo/src/theme';

/** What a page may lay over the pills' own styles. */
export const pillsStyles = record({
  textStyles: textStyle,
  selectedTextStyles: textStyle,
  selectedPillStyles: viewStyle,
  chevronStyles: record({ color }),
});

/**
 * `row` sets just the border's colour, and `horizontal` or `vertical` adds the width of one edge.
 * A pill has its border in either state, so selection changes colours and not its size.
 * `bodyBeforeControl` works because React Native lets `paddingRight` win over `paddingHorizontal`.
 * The label can shrink, which keeps a long one within the pill's `maxWidth`.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexGrow: 0, flexShrink: 0, borderColor: COLOR.DIVIDERS.LIGHT, backgroundColor: COLOR.BACKGROUND[500] },
    horizontal: { borderBottomWidth: STROKE[2] },
    vertical: { borderEndWidth: STROKE[2] },
    pills: { gap: SIZE[1], padding: SIZE[1] },
    pill: {
      flexDirection: 'row',
      maxWidth: SIZE[28],
      minHeight: SIZE[4.5],
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PILLS.BACKGROUND_DISABLED,
    },
    selectedPill: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PILLS.BACKGROUND_UNSELECTED },
    body: {
      flexGrow: 1,
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[1.5],
    },
    bodyBeforeControl: { paddingRight: 0 },
    icon: { width: SIZE[3], height: SIZE[3] },
    label: { flexShrink: 1, textAlign: 'center' },
    selectedLabel: { color: COLOR.TEXT.BRAND_TEXT },
    badge: {
      width: SIZE[3],
      height: SIZE[3],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: SIZE[1.5],
      backgroundColor: COLOR.TEXT.BRAND_TEXT,
    },
    count: { color: COLOR.NEUTRALS.WHITE },
    control: { width: SIZE[4], alignItems: 'center', justifyContent: 'center' },
  });
