/*
 * Holds the styles that the question card, its heading and its controls share, and the text
 * variant for longer passages, which depends on the platform.
 */
import { Platform, StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/** Android draws a longer text a step larger. It takes a variant: `Typography` passes over a style's font size. */
export const READING_TEXT = Platform.OS === 'android' ? 'subheading-regular' : 'body-base-regular';

/**
 * The answer box and its tip belong together: the tip is placed absolutely and pulled up by
 * SIZE[1], so that it sticks out over the upper edge of the box. In the footer, the automatic
 * margin pushes the reply link to the far end, and the minimum width of the count keeps the
 * bookmark from shifting when a short number changes.
 */
export const generateStyles = (theme: ITheme) => {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  return StyleSheet.create({
    card: {
      paddingTop: SIZE[2],
      paddingHorizontal: SIZE[2],
      paddingBottom: SIZE[0.5],
      borderBottomWidth: STROKE[2],
      borderBottomColor: COLOR.DIVIDERS.LIGHT,
    },
    header: { flexDirection: 'row', gap: SIZE[1.25], paddingBottom: SIZE[1] },
    icon: { width: SIZE[4.75], height: SIZE[4.75] },
    heading: { flex: 1, gap: SIZE[0.25] },
    metaLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SIZE[0.75] },
    meta: { color: COLOR.TEXT.SECONDARY_TEXT },
    answer: {
      gap: SIZE[0.5],
      marginTop: SIZE[2],
      padding: SIZE[1.5],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.SECONDARY[500],
    },
    tip: { position: 'absolute', top: -SIZE[1], left: SIZE[2] },
    footer: { flexDirection: 'row', alignItems: 'center', gap: SIZE[3] },
    control: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75], minHeight: SIZE[5.5] },
    count: { minWidth: SIZE[2] },
    replyLink: { flexShrink: 1, marginStart: 'auto' },
    replyText: { flexShrink: 1, color: COLOR.PRIMARY[500] },
  });
};
