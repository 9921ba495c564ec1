/*
 * Styles shared by the offer sheet, its doctor card and its price and wallet sections. The
 * marker's measures derive from the same constant as its animation, so layout and movement agree.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

import { MARKER_RISE } from './useStartConsultation';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) => {
  // `as const` keeps the values as literals; as plain strings they wouldn't fit the style types
  // once spread.
  const row = { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5] } as const;
  // The border and padding common to the doctor card and the price cards. A price card overrides
  // the vertical padding after spreading it.
  const frame = {
    padding: SIZE[1.5],
    borderWidth: STROKE[2],
    borderColor: COLOR.DIVIDERS.LIGHT,
    borderRadius: BORDER_RADIUS[1],
  };
  // The marker is 2 × 20 = 40 high and rises by 20, so half shows above the card and half stays
  // behind its opaque background.
  return StyleSheet.create({
    header: { ...row, paddingTop: SIZE[1], paddingStart: SIZE[2], paddingEnd: SIZE[1] },
    content: { gap: SIZE[2], padding: SIZE[2], paddingTop: SIZE[1] },
    row,
    rest: { flex: 1, gap: SIZE[0.25] },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    centred: { textAlign: 'center' },
    doctor: { ...row, ...frame },
    options: { flexDirection: 'row', gap: SIZE[1.5] },
    roomForMarker: { marginTop: MARKER_RISE - SIZE[1] },
    column: { flex: 1 },
    marker: { position: 'absolute', top: 0, left: 0, right: 0 },
    markerImage: {
      width: '100%',
      height: 2 * MARKER_RISE,
      borderTopLeftRadius: BORDER_RADIUS[1],
      borderTopRightRadius: BORDER_RADIUS[1],
    },
    option: {
      ...frame,
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[0.25],
      overflow: 'hidden',
      paddingVertical: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    selectedOption: { borderColor: COLOR.PRIMARY[500], backgroundColor: COLOR.PRIMARY[100] },
    celebration: { position: 'absolute', top: 0, left: 0, right: 0, height: SIZE[9], pointerEvents: 'none' },
    celebrationFile: { width: '100%', height: '100%' },
    help: { ...row, justifyContent: 'center', gap: SIZE[0.75] },
    helpIcon: { width: SIZE[2], height: SIZE[2] },
    helpText: { flexShrink: 1 },
    walletImage: { width: SIZE[5], height: SIZE[5] },
  });
};
