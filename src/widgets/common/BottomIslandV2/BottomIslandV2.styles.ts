/*
 * Turns the theme and the colours sent by the back end into the styles of a bottom island. Sizes
 * come from the theme alone, while five colours can be overridden one by one.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

/** What the back end wants in place of the brand's own colours. */
interface IColours {
  titleColor: string;
  subTitleColor: string;
  buttonColor: string;
  buttonTextColor: string;
  backgroundColor: string;
}

/**
 * The fallbacks use `||`, so an empty string means "not sent" and gives way to the theme. With
 * `??` it would pass as a colour. For example, a `buttonColor` of '' yields `PRIMARY[500]`,
 * whatever the other four hold.
 */
export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, colours: IColours) {
  return StyleSheet.create({
    island: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      flexGrow: 1,
      minHeight: SIZE[7],
      padding: SIZE[1],
      backgroundColor: colours.backgroundColor || COLOR.NEUTRALS.WHITE,
      boxShadow: `0 1px 1px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.1)}`,
    },
    picture: { width: SIZE[6], height: SIZE[6] },
    words: { flex: 1, gap: SIZE[0.5] },
    title: { color: colours.titleColor || COLOR.TEXT.PRIMARY_TEXT },
    subtitle: { color: colours.subTitleColor || COLOR.TEXT.PRIMARY_TEXT },
    button: {
      alignItems: 'center',
      width: SIZE[12],
      padding: SIZE[1],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: colours.buttonColor || COLOR.PRIMARY[500],
    },
    label: { textAlign: 'center', color: colours.buttonTextColor || COLOR.NEUTRALS.WHITE },
    close: { alignItems: 'center', justifyContent: 'center', width: SIZE[3], height: SIZE[3] },
    closePicture: { width: SIZE[2], height: SIZE[2] },
  });
}
