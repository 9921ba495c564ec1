/*
 * Builds the styles shared by the question, answer, author, replies and footer views from the
 * theme. Some values are also read by the components: the answer's background colour tints the
 * tip, and the footer's padding enters the banner's height.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = (theme: ITheme) => {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  // Common to the answer and each reply. It has no bottom padding; the row of controls that ends
  // both brings its own minimum height.
  const bubble = {
    gap: SIZE[1],
    paddingTop: SIZE[1.5],
    paddingHorizontal: SIZE[1.5],
    borderRadius: BORDER_RADIUS[2],
    backgroundColor: COLOR.SECONDARY[400],
  };
  // The branch line starts SIZE[2.5] above the replies block, which is exactly the block's top
  // margin, so it begins at the answer's lower edge. Change both together. The photo's radius is
  // half its side, 2.25 against 4.5, which makes it a circle.
  return StyleSheet.create({
    question: { padding: SIZE[2] },
    body: { marginBottom: SIZE[1] },
    controls: { flexDirection: 'row', alignItems: 'center', gap: 27 },
    control: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.75], minHeight: SIZE[5.5] },
    answer: { ...bubble, zIndex: 1, marginTop: SIZE[2] },
    tip: { position: 'absolute', top: -SIZE[1], left: SIZE[2] },
    author: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    photo: { width: SIZE[4.5], height: SIZE[4.5], borderRadius: SIZE[2.25], overflow: 'hidden' },
    name: { flex: 1 },
    notice: { padding: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.SECONDARY[100] },
    noticeText: { color: COLOR.WARNING[500] },
    replies: { marginTop: SIZE[2.5] },
    branchLine: {
      position: 'absolute',
      top: -SIZE[2.5],
      left: 17,
      width: STROKE[3],
      backgroundColor: COLOR.DIVIDERS.LIGHT,
    },
    reply: { ...bubble, marginStart: SIZE[4], marginBottom: SIZE[1.5] },
    branchCurve: { position: 'absolute', top: 13, left: -15 },
    footer: {
      gap: SIZE[1.25],
      padding: SIZE[1.25],
      borderTopWidth: STROKE[2],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.BACKGROUND[500],
    },
    banner: { overflow: 'hidden', padding: SIZE[1.25], borderRadius: BORDER_RADIUS[1] },
    bannerImage: StyleSheet.absoluteFill,
  });
};
