import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { walletChecked }: { walletChecked: boolean },
) =>
  StyleSheet.create({
    card: {
      gap: SIZE[1.5],
      padding: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] },
    image: { width: SIZE[4], height: SIZE[4] },
    balance: { flex: 1 },
    title: { color: COLOR.TEXT.SECONDARY_TEXT },
    black: { color: COLOR.NEUTRALS.BLACK },
    box: {
      width: SIZE[2.75],
      height: SIZE[2.75],
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: walletChecked ? COLOR.PRIMARY[500] : COLOR.BACKGROUND[200],
    },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    payable: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    info: { width: SIZE[2.25], height: SIZE[2.25] },
    callout: { color: COLOR.SUCCESS[500] },
  });
