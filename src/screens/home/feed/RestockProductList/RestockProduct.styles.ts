import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    card: { flexDirection: 'row', gap: SIZE[2] },
    picture: { width: SIZE[7], height: SIZE[7] },
    content: { flex: 1, gap: SIZE[0.5] },
    time: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    // The marker stands on the bar.
    markerRoom: { marginTop: SIZE[3] },
    bar: { flex: 1 },
    timeText: { maxWidth: '35%' },
    button: { marginTop: SIZE[0.5] },
    buttonIcon: { width: SIZE[2], height: SIZE[2] },
  });
