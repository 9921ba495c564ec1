/*
 * Builds the styles of the prescription card from the theme, which `useThemedStyleSheet` hands in.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * `rating` lies over the lower right corner of the photo. This needs `alignSelf: 'flex-start'` on
 * `photoHolder`: stretched to the height of the row, the holder would let the rating slip below
 * the photo whenever the texts are taller.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    doctor: { flexDirection: 'row', marginBottom: SIZE[1] },
    photoHolder: { alignSelf: 'flex-start', marginEnd: SIZE[1] },
    photo: { width: SIZE[10], height: SIZE[10], borderRadius: BORDER_RADIUS[1] },
    rating: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.25],
      paddingHorizontal: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
    },
    star: { width: SIZE[1.5], height: SIZE[1.5] },
    texts: { flex: 1 },
    heading: { marginBottom: SIZE[1] },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[1],
      width: '100%',
      marginTop: SIZE[1],
      paddingVertical: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.CATEGORY('hair')[200],
    },
  });
