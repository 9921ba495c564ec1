import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export type IButtonColors = Partial<Record<`${'cancel' | 'accept'}${'ButtonBg' | 'LabelColor'}`, string>>;

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme, colors: IButtonColors) =>
  StyleSheet.create({
    question: { gap: SIZE[1], paddingHorizontal: '5%', paddingTop: SIZE[2] },
    buttons: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: SIZE[1],
      paddingHorizontal: '5%',
      paddingVertical: SIZE[2.5],
    },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
    },
    cancel: { flex: 1, backgroundColor: colors.cancelButtonBg ?? convertHexToRGBA(COLOR.PRIMARY[500], 0.5) },
    cancelLabel: { color: colors.cancelLabelColor ?? COLOR.TEXT.PRIMARY_TEXT },
    accept: { width: '90%', backgroundColor: colors.acceptButtonBg ?? COLOR.ERROR[500] },
    acceptLabel: { color: colors.acceptLabelColor ?? COLOR.NEUTRALS.WHITE },
  });
