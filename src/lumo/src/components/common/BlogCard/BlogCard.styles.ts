/*
 * Lays out the blog card. The tag and the button are positioned absolutely and take no room in the
 * flow: the card's bottom padding keeps the place for the button, and the tag starts a little
 * above the banner's lower edge, so that it overlaps the picture.
 */
import { StyleSheet } from 'react-native';

import { type ITheme, textVariant } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

/**
 * Takes the whole theme, since `textVariant` needs it for the title's line height. If that were
 * 20, the title would keep a height of 40 even for a single word.
 */
export function generateStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    card: {
      flexGrow: 1,
      minWidth: SIZE[37],
      // Room for the shadow.
      marginBottom: 3,
      paddingBottom: SIZE[7],
      borderRadius: BORDER_RADIUS[2],
      overflow: 'hidden',
      backgroundColor: COLOR.BACKGROUND[200],
      boxShadow: `0 5px 2px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    banner: { width: '100%', height: SIZE[21], borderRadius: BORDER_RADIUS[1] },
    title: {
      // Two lines, also for a title of one: the teasers of neighbouring cards stand level.
      minHeight: 2 * textVariant(theme, 'body-base-bold').lineHeight,
      marginTop: SIZE[2],
      marginHorizontal: SIZE[2],
    },
    teaser: { marginTop: SIZE[0.25], marginHorizontal: SIZE[2] },
    tag: {
      position: 'absolute',
      top: SIZE[19],
      left: SIZE[2],
      paddingHorizontal: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TAG.HIGHLIGHTED_TAG_BACKGROUND,
    },
    button: {
      position: 'absolute',
      bottom: SIZE[2],
      left: SIZE[2],
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.CATEGORY('hair')[400],
    },
  });
}
