import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1], paddingTop: SIZE[1] },
    divided: {
      marginBottom: SIZE[1],
      paddingBottom: SIZE[1],
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    mark: { alignItems: 'center', justifyContent: 'center', width: SIZE[3], height: SIZE[3] },
    texts: { flex: 1, gap: SIZE[0.25] },
    name: { color: COLOR.NEUTRALS.BLACK },
    line: { color: COLOR.TEXT.SECONDARY_TEXT },
    buttons: { flexDirection: 'row', gap: SIZE[3] },
    button: { paddingVertical: SIZE[1] },
    edit: { color: COLOR.PRIMARY[500] },
    delete: { color: COLOR.ERROR[500] },
  });
