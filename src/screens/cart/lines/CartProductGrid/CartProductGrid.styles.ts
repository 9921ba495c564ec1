/*
 * Builds the styles of a block of cart lines from the theme, with its title row and the summary of
 * a kit.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `kit` is laid over `block` and adds only the border. The block's `overflow: 'hidden'` cuts the
 * title's gradient to the round corners. `wrapping` lets a long title shrink, which leaves room
 * for the remove button, and `amounts` wraps long sums onto another row, still kept to the right.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    block: {
      marginHorizontal: SIZE[2],
      marginTop: SIZE[1.5],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[500],
      overflow: 'hidden',
    },
    kit: { borderWidth: STROKE[2], borderColor: COLOR.PRIMARY[500] },
    titleRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: SIZE[1],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
    },
    wrapping: { flexShrink: 1 },
    remove: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    removeLabel: { color: COLOR.ERROR[500] },
    summary: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], padding: SIZE[1.5] },
    amounts: {
      flex: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      columnGap: SIZE[1],
    },
    pill: {
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[1],
      color: COLOR.TAG.HIGHLIGHTED_TAG_TEXT,
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
      overflow: 'hidden',
    },
    struck: { color: COLOR.TEXT.DISABLED_TEXT, textDecorationLine: 'line-through' },
  });
