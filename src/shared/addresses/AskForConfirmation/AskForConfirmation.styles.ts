import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/** An empty colour leaves the usual one. */
export type IButtonColors = Partial<
  Record<`${'cancel' | 'accept'}${'ButtonBg' | 'LabelColor' | 'BorderColor'}`, string>
>;

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme, colors: IButtonColors) =>
  StyleSheet.create({
    question: { gap: SIZE[0.5], marginBottom: SIZE[2.5] },
    buttons: { flexDirection: 'row', gap: SIZE[1.5] },
    button: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
    },
    cancel: {
      borderWidth: STROKE[2],
      borderColor: colors.cancelBorderColor || COLOR.ERROR[500],
      backgroundColor: colors.cancelButtonBg || COLOR.NEUTRALS.WHITE,
    },
    cancelLabel: { color: colors.cancelLabelColor || COLOR.ERROR[500] },
    accept: {
      ...(!!colors.acceptBorderColor && { borderWidth: STROKE[2], borderColor: colors.acceptBorderColor }),
      backgroundColor: colors.acceptButtonBg || COLOR.ERROR[500],
    },
    acceptLabel: { color: colors.acceptLabelColor || COLOR.NEUTRALS.WHITE },
  });
