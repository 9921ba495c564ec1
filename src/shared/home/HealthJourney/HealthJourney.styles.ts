/*
 * Styles shared by the journey's frame, its stages and the pages of guidance inside an open stage.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The width of `pages` depends on two other entries: the margin of `journey` and the padding of
 * `stages` each take SIZE[2] on the left and on the right, four times in all, which SIZE[8] makes
 * up for. Change one of them and the width has to follow, or the pages no longer fit the box.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    journey: { marginTop: SIZE[3], marginHorizontal: SIZE[2], gap: SIZE[2] },
    stages: {
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    stage: { gap: SIZE[1] },
    topPadding: { paddingTop: SIZE[2] },
    divider: { paddingBottom: SIZE[2], borderBottomWidth: STROKE[2], borderBottomColor: COLOR.DIVIDERS.LIGHT },
    tag: {
      alignSelf: 'flex-start',
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TAG.DEFAULT_TAG_BACKGROUND,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    stageIcon: { width: SIZE[6], height: SIZE[6] },
    names: { flex: 1, gap: SIZE[0.5] },
    turned: { transform: [{ rotate: '180deg' }] },
    // As wide as the room that the journey's and the box's edges leave.
    pages: { width: DIMENSION.window.width - SIZE[8], flexGrow: 0 },
    page: { gap: SIZE[1] },
    line: { flexDirection: 'row', gap: SIZE[1] },
    lineIcon: { width: SIZE[2], height: SIZE[2] },
    lineText: { flex: 1 },
  });
