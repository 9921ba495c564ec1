import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    sheet: {
      flexShrink: 1,
      paddingTop: SIZE[2],
      paddingBottom: SIZE[1],
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    close: { position: 'absolute', top: SIZE[0.5], right: SIZE[0.5] },
    block: { alignItems: 'center', gap: SIZE[1], paddingVertical: SIZE[2], paddingHorizontal: SIZE[6] },
    centred: { textAlign: 'center' },
    icon: { width: SIZE[8], height: SIZE[8] },
    stars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SIZE[0.5] },
    star: { color: '#F6CA4C' },
    banded: { gap: SIZE[1.5], padding: SIZE[2], borderTopWidth: SIZE[0.75], borderTopColor: COLOR.BACKGROUND[100] },
    chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SIZE[1] },
    chip: {
      justifyContent: 'center',
      minHeight: SIZE[5],
      paddingHorizontal: SIZE[1.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[3],
    },
    chosenChip: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[100] },
    chipText: { color: COLOR.TEXT.SECONDARY_TEXT },
    chosenChipText: { color: COLOR.PRIMARY[500] },
    textBox: { height: SIZE[11], textAlignVertical: 'top' },
    cta: { paddingHorizontal: SIZE[2], paddingVertical: SIZE[1] },
  });
