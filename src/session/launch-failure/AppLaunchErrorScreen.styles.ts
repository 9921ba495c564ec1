/*
 * Lays the failure page out as a centred column, with its spacing and colours taken from the
 * theme. The page style fills its parent and paints its own background, as it is also shown alone,
 * without content, while the page is held back.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: SIZE[4],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    title: { marginTop: SIZE[4], textAlign: 'center' },
    subtitle: {
      maxWidth: SIZE[45],
      marginTop: SIZE[1],
      marginBottom: SIZE[4],
      textAlign: 'center',
      fontStyle: 'italic',
      color: COLOR.TEXT.SECONDARY_TEXT,
    },
    button: {
      minWidth: SIZE[20],
      height: SIZE[6],
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
  });
