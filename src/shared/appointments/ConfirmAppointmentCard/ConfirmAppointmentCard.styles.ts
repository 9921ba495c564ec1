import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const getConfirmAppointmentCardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    onPage: { marginHorizontal: SIZE[2], marginVertical: SIZE[3] },
    heading: { gap: SIZE[0.5], marginBottom: SIZE[2] },
    card: {
      padding: SIZE[2],
      gap: SIZE[2],
      borderWidth: STROKE[2],
      borderColor: COLOR.ERROR[500],
      borderRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
      overflow: 'hidden',
    },
    // What can still be pressed lies above the veil.
    topRow: { flexDirection: 'row', zIndex: 1 },
    details: { flex: 3, gap: SIZE[0.5] },
    reference: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SIZE[1] },
    mode: {
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.25],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.PRIMARY[100],
    },
    // The menu makes the row higher, so that the card never cuts it off.
    edit: { flex: 1, alignItems: 'flex-end' },
    divider: { height: STROKE[2], backgroundColor: COLOR.DIVIDERS.LIGHT },
    warning: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    warningText: { flex: 1 },
    veil: { justifyContent: 'center', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.WHITE, 0.4) },
  });

export const generateEditStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.75],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
      borderRadius: BORDER_RADIUS[1],
    },
    // Wider than its column, it lies over the details.
    menu: {
      width: SIZE[22],
      marginTop: SIZE[0.5],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    entry: { justifyContent: 'center', minHeight: SIZE[5.5], paddingHorizontal: SIZE[1.5] },
    divider: { height: STROKE[1], backgroundColor: COLOR.DIVIDERS.LIGHT },
  });
