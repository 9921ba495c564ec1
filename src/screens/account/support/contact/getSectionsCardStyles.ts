import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const getSectionsCardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { gap: SIZE[1], padding: SIZE[2], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.PRIMARY[100] },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2] },
    icon: { width: SIZE[5], height: SIZE[5] },
    text: { flexShrink: 1, color: COLOR.NEUTRALS.BLACK },
    subTitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    button: { paddingHorizontal: SIZE[2] },
    buttonRow: { flexDirection: 'row' },
  });
