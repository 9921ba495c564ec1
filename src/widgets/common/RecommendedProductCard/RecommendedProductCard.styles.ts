import { StyleSheet } from 'react-native';

import { type ITheme, mappedSizesInNumber } from '@/lumo/src/theme';

export const generateProductCardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      flexDirection: 'row',
      maxWidth: SIZE[41],
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    pictureArea: { width: SIZE[13], overflow: 'hidden', borderRadius: BORDER_RADIUS[1] },
    // It takes its height from the texts: a share of it would be a share of the whole page.
    picture: StyleSheet.absoluteFill,
    tag: { position: 'absolute', top: SIZE[0.5], left: SIZE[0.5] },
    texts: { flex: 1, alignItems: 'flex-start', gap: SIZE[0.5], marginStart: SIZE[1] },
    // A fixed height keeps the lines of neighbouring cards level.
    title: { height: mappedSizesInNumber(34) },
    concern: { color: COLOR.TEXT.BRAND_TEXT },
    concernLabel: { color: COLOR.TEXT.PRIMARY_TEXT },
    button: {
      minHeight: SIZE[4],
      justifyContent: 'center',
      marginTop: 'auto',
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    buttonLabel: { color: COLOR.NEUTRALS.WHITE },
  });
