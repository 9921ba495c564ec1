import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) {
  const row = { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] } as const;
  return StyleSheet.create({
    card: {
      flexGrow: 1,
      gap: SIZE[1.5],
      padding: SIZE[2],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
      // A card may stand on a page of its own colour.
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    top: { flexGrow: 1, flexDirection: 'row', gap: SIZE[2] },
    texts: { flex: 1, gap: SIZE[0.5] },
    image: { width: SIZE[11], height: SIZE[11], borderRadius: BORDER_RADIUS[1] },
    row,
    link: { flex: 1, alignItems: 'flex-start' },
    linkText: { color: COLOR.PRIMARY[500], textDecorationLine: 'underline' },
    button: {
      ...row,
      justifyContent: 'center',
      minWidth: SIZE[14],
      minHeight: SIZE[5],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    icon: { width: SIZE[2], height: SIZE[2] },
    spinner: { width: SIZE[8], height: SIZE[2] },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
}
