import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const getStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme,
  { hasSecondLine }: { hasSecondLine: boolean },
) =>
  StyleSheet.create({
    option: { marginBottom: SIZE[2], borderRadius: BORDER_RADIUS[2], overflow: 'hidden' },
    // It also fills the gaps beside the card's round upper corners.
    backdrop: { position: 'absolute', width: '100%', height: '50%', backgroundColor: COLOR.PRIMARY[500] },
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: SIZE[0.5],
    },
    stripIcon: { width: SIZE[2], height: SIZE[2] },
    card: {
      flexDirection: 'row',
      alignItems: hasSecondLine ? 'flex-start' : 'center',
      gap: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      paddingVertical: hasSecondLine ? SIZE[1] : SIZE[3],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    radio: { marginTop: hasSecondLine ? SIZE[0.5] : 0 },
    fill: { flex: 1 },
    firstLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    pill: { width: 'auto', paddingHorizontal: SIZE[1], borderRadius: BORDER_RADIUS[3] },
  });
