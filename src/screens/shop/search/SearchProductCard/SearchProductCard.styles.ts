import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[1.5],
    },
    imageBox: { width: SIZE[12], height: SIZE[12], overflow: 'hidden', borderRadius: BORDER_RADIUS[1] },
    image: { width: '100%', height: '100%' },
    soldOut: { opacity: 0.4 },
    soldOutBand: {
      position: 'absolute',
      top: SIZE[4.5],
      left: 0,
      right: 0,
      alignItems: 'center',
      paddingVertical: SIZE[0.25],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    content: { flex: 1, gap: SIZE[0.5] },
    topLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    reviews: { flexShrink: 1, color: COLOR.TEXT.SECONDARY_TEXT },
    chevron: { alignSelf: 'center' },
  });
