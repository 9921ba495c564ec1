/*
 * Builds the styles of the update page from the theme. The content grows to at least the height of
 * the scroll view, and the picture takes up the height that is left over. On a small screen the
 * picture shrinks no further than its minimum height, and the page scrolls instead.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, width: '100%', backgroundColor: COLOR.BACKGROUND[200] },
    content: { flexGrow: 1, justifyContent: 'center' },
    image: { flexGrow: 1, minHeight: SIZE[27], marginBottom: SIZE[3.5] },
    title: { marginHorizontal: SIZE[2], marginBottom: SIZE[2], textAlign: 'center' },
    description: {
      marginHorizontal: SIZE[2],
      marginBottom: SIZE[5],
      textAlign: 'center',
      color: COLOR.TEXT.SECONDARY_TEXT,
    },
    button: {
      alignSelf: 'center',
      marginBottom: SIZE[28],
      paddingVertical: SIZE[2],
      paddingHorizontal: SIZE[10],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    label: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
  });
