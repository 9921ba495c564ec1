import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: COLOR.BACKGROUND[100] },
    page: { gap: SIZE[2], paddingTop: SIZE[2], paddingBottom: SIZE[3] },
    block: { gap: SIZE[1], paddingHorizontal: SIZE[2] },
    /** Holds two rewards, and scrolls for more. */
    keptPlace: { flexGrow: 0, height: SIZE[18] },
    heading: { color: COLOR.TEXT.BRAND_TEXT },
  });
