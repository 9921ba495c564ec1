/*
 * Builds the styles of the fallback area from the theme. The container grows with its parent and
 * centres what it holds. The two outlined entries name only what differs from the filled button
 * and its label, so they must be laid after those: padding and radius stay, colours are replaced
 * and a border is added.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    container: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[9],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    media: { width: SIZE[24], height: SIZE[24], marginBottom: SIZE[3.5] },
    title: { marginTop: SIZE[1], textAlign: 'center' },
    text: { marginTop: SIZE[0.25], textAlign: 'center', color: COLOR.TEXT.SECONDARY_TEXT },
    button: {
      marginTop: SIZE[1],
      paddingVertical: SIZE[1],
      paddingHorizontal: SIZE[3],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    outlinedButton: {
      borderWidth: SIZE[0.12],
      borderColor: COLOR.PRIMARY[500],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    label: { textAlign: 'center', color: COLOR.NEUTRALS.WHITE },
    outlinedLabel: { color: COLOR.PRIMARY[500] },
  });
