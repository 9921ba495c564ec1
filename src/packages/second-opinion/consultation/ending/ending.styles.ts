import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

const PALE_GREEN = '#EDFCF5';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    card: {
      flexGrow: 0,
      width: DIMENSION.window.width * 0.9,
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    content: { padding: SIZE[2.5], gap: SIZE[2] },
    title: { color: COLOR.TEXT.PRIMARY_TEXT },
    subtitle: { color: COLOR.TEXT.SECONDARY_TEXT },
    buttons: { flexDirection: 'row', gap: SIZE[1.5] },
    half: { flex: 1 },
    cancel: { height: SIZE[6], padding: 0, borderWidth: STROKE[2], borderColor: COLOR.TEXT.SECONDARY_TEXT },
    confirm: { height: SIZE[6], padding: 0, backgroundColor: COLOR.ERROR[500] },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1.5] },
    chip: {
      paddingHorizontal: SIZE[1.5],
      paddingVertical: SIZE[1.25],
      borderRadius: BORDER_RADIUS[3],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    chosenChip: { borderColor: COLOR.PRIMARY[500], backgroundColor: PALE_GREEN },
    chipText: { color: COLOR.TEXT.DISABLED_TEXT },
    chosenChipText: { color: COLOR.TEXT.BRAND_TEXT },
    textBox: { height: SIZE[12.5] },
    off: { opacity: 0.3, backgroundColor: COLOR.PRIMARY[500] },
  });
