import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    band: { width: DIMENSION.window.width, paddingTop: SIZE[1] },
    page: {
      width: DIMENSION.window.width - SIZE[2],
      marginHorizontal: SIZE[1],
      marginBottom: SIZE[1],
      backgroundColor: COLOR.BACKGROUND[500],
      borderRadius: BORDER_RADIUS[2],
      borderWidth: STROKE[2],
      borderColor: 'rgba(180, 180, 180, 0.3)',
      overflow: 'hidden',
      boxShadow: `0 1px 1px ${convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.3)}`,
    },
    dots: { position: 'absolute', left: 0, right: 0, bottom: SIZE[1.75] },
  });
