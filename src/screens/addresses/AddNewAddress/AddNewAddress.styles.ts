import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    fields: { gap: SIZE[1.5], padding: SIZE[2], paddingTop: SIZE[3] },
    trust: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZE[0.75] },
    shield: { width: SIZE[2.5], height: SIZE[2.5] },
    trustText: { color: COLOR.SUCCESS[500] },
    buttons: { padding: SIZE[2], borderTopWidth: STROKE[2], borderTopColor: COLOR.DIVIDERS.LIGHT },
    shell: { gap: SIZE[2], padding: SIZE[2], overflow: 'hidden' },
    bone: { borderRadius: BORDER_RADIUS[1] },
  });
