/*
 * Themed styles shared by the band and its sheet: the sheet uses `allGroups` and `groupTitle`, the
 * band the rest. A long title shrinks, leaving "View All" its room.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    band: { gap: SIZE[2], paddingVertical: SIZE[2] },
    heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZE[2], paddingHorizontal: SIZE[2] },
    title: { flex: 1, color: COLOR.NEUTRALS.BLACK },
    link: { color: COLOR.PRIMARY[500] },
    allGroups: { gap: SIZE[1.5], paddingVertical: SIZE[2] },
    groupTitle: { flexShrink: 1, paddingHorizontal: SIZE[2] },
  });
