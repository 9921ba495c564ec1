import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export function generateStyles({ DLS: { SIZE } }: ITheme) {
  const layer = { position: 'absolute', left: 0, width: '100%', height: SIZE[1], borderRadius: SIZE[23] } as const;
  return StyleSheet.create({
    // Centres its layers, whose heights may differ.
    container: { justifyContent: 'center', width: '100%', height: SIZE[1] },
    layer,
    pictureLayer: { ...layer, overflow: 'hidden' },
    picture: { height: '100%' },
    // Stands on the bar.
    marker: { position: 'absolute', bottom: '100%', alignItems: 'center' },
  });
}
