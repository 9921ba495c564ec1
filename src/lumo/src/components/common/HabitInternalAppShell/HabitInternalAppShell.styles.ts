import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

/** For every skeleton whose blocks are as wide as the page. */
export const appShellSkeletonStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) => {
  const transparent = convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0);
  return StyleSheet.create({
    skeletonContainer: {
      flex: 1,
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
      overflow: 'hidden',
    },
    skeletonBoneBorders: { borderRadius: BORDER_RADIUS[2] },
    skeletonBoneContainers: { marginTop: SIZE[2], backgroundColor: transparent },
    skeletonListItems: { borderRadius: BORDER_RADIUS[2], marginEnd: SIZE[1] },
    skeletonList: { flexDirection: 'row', marginTop: SIZE[2], backgroundColor: transparent },
  });
};
