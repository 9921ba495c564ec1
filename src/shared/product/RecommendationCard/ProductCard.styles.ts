import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  const overPicture = {
    position: 'absolute',
    top: SIZE[1.25],
    left: SIZE[1.25],
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZE[0.25],
    paddingHorizontal: SIZE[0.5],
    paddingVertical: SIZE[0.25],
    borderRadius: BORDER_RADIUS[0.5],
  } as const;
  return StyleSheet.create({
    card: { flexGrow: 1, width: SIZE[17], maxWidth: '100%', gap: SIZE[1] },
    product: { flexGrow: 1 },
    plus: {
      position: 'absolute',
      top: -5,
      right: -6,
      width: SIZE[3.75],
      height: SIZE[3.75],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[500],
      boxShadow: `0 2px 4px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.25)}`,
    },
    pictureBox: {
      height: SIZE[15],
      overflow: 'hidden',
      borderWidth: STROKE[1],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[2],
    },
    picture: { width: '100%', height: '100%' },
    ratingChip: { ...overPicture, backgroundColor: COLOR.BACKGROUND[100] },
    ratingTag: { ...overPicture, backgroundColor: COLOR.PRIMARY[500] },
    body: { flexGrow: 1, gap: SIZE[0.25], paddingTop: SIZE[1] },
    forWhom: { color: COLOR.PRIMARY[500] },
    price: { marginTop: 'auto' },
  });
}
