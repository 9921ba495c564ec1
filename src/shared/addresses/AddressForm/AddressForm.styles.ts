/*
 * Builds the styles of the address form: its fields, its row of buttons and the list from which a
 * state is picked. Sizes that depend on the screen come from the theme's window, the others from
 * its scale.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * With a window 400 wide and 800 high, `halfWindow` is at least 400 high, and the list of states
 * is at most 560 high and 320 wide, or narrower if `SIZE[50]` is less. `flexGrow: 0` keeps a short
 * list from stretching to that height. `save` and `disabledSave` both set the background, so the
 * later one in a style array wins.
 */
export const generateStyles = ({ DIMENSION: { window }, DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    halfWindow: { minHeight: window.height / 2 },
    fields: { gap: SIZE[2], padding: SIZE[2] },
    row: { flexDirection: 'row', gap: SIZE[1] },
    pincode: { width: SIZE[11] },
    share: { flex: 1 },
    label: { marginBottom: SIZE[0.5] },
    state: {
      justifyContent: 'center',
      minHeight: SIZE[5.5],
      paddingHorizontal: SIZE[0.75],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[1],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    noState: { color: COLOR.TEXT.SECONDARY_TEXT },
    error: { marginTop: SIZE[0.5], color: COLOR.ERROR[500] },
    estimate: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    truck: { width: SIZE[2.5], height: SIZE[2.5] },

    buttons: { padding: SIZE[2] },
    button: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: SIZE[6],
      borderRadius: BORDER_RADIUS[1],
    },
    cancel: { borderWidth: STROKE[2], borderColor: COLOR.PRIMARY[500] },
    cancelLabel: { color: COLOR.PRIMARY[500] },
    save: { backgroundColor: COLOR.PRIMARY[500] },
    disabledSave: { backgroundColor: COLOR.PRIMARY[400], opacity: 0.5 },
    saveLabel: { color: COLOR.NEUTRALS.WHITE },

    stateList: {
      flexGrow: 0,
      width: Math.min(window.width * 0.8, SIZE[50]),
      maxHeight: window.height * 0.7,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    stateRow: { justifyContent: 'center', minHeight: SIZE[6], paddingHorizontal: SIZE[2] },
    divider: { borderTopWidth: STROKE[2], borderTopColor: COLOR.DIVIDERS.LIGHT },
  });
