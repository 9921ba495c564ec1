import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    close: { alignSelf: 'center', padding: SIZE[0.5] },
    closeIcon: { width: SIZE[4.5], height: SIZE[4.5] },
    question: { padding: SIZE[2] },
    title: { padding: SIZE[2], paddingBottom: SIZE[1], color: COLOR.TEXT.PRIMARY_TEXT },
    list: { maxHeight: SIZE[39] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1], minHeight: SIZE[6], paddingHorizontal: SIZE[2] },
    name: { flex: 1, color: COLOR.NEUTRALS.BLACK },
    ring: { borderColor: COLOR.TEXT.SECONDARY_TEXT, backgroundColor: COLOR.NEUTRALS.WHITE, opacity: 1 },
  });
