/*
 * Builds the player's styles from the theme, with one generator for the outer box and one for the
 * controls on it. The box cuts off what reaches beyond it and is black when the background colour
 * is missing or empty.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const videoPlayerStylesGenerator = ({ DLS: { COLOR } }: ITheme, { bgColor }: { bgColor?: string }) =>
  StyleSheet.create({
    container: {
      flex: 1,
      alignSelf: 'stretch',
      overflow: 'hidden',
      backgroundColor: bgColor || COLOR.NEUTRALS.BLACK,
    },
  });

/**
 * Button and bar are placed absolutely, so they take no room from the video. `progress` has no
 * width here, since its component sets that from the value.
 */
export const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    muteBtnStyle: { position: 'absolute', top: SIZE[0.5], right: 0, padding: SIZE[0.75] },
    progressBar: { position: 'absolute', left: 0, bottom: 0, width: SIZE[45], height: SIZE[0.5], borderRadius: 2 },
    progress: { height: '100%', borderRadius: 2 },
  });
