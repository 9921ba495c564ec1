import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    empty: { flexGrow: 1 },
    aboveProducts: { paddingVertical: SIZE[3] },
    recommendations: { marginTop: SIZE[1.5] },
    overlay: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%' },
    animation: { flex: 1 },
  });
