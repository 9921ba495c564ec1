/*
 * Builds the modal's style sheet from the theme. `partner` and `footer` are laid over `row`, which
 * gives them direction, centring and gap. `spinner` and `button` share the height `SIZE[6]`, so
 * the footer does not jump when one replaces the other. The modal also reads `addLabel.color` for
 * its spinner, so a new label colour changes both.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[0.5], padding: SIZE[2], paddingBottom: 0 },
    quiet: { color: COLOR.TEXT.SECONDARY_TEXT },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1] },
    deliveryText: { flex: 1, color: COLOR.TEXT.BRAND_TEXT },
    partner: { justifyContent: 'flex-end', paddingHorizontal: SIZE[2], paddingVertical: SIZE[0.5] },
    logo: { width: SIZE[3], height: SIZE[3] },
    footer: { padding: SIZE[2], borderTopWidth: STROKE[2], borderColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.05) },
    spinner: { flex: 1, height: SIZE[6] },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      height: SIZE[6],
      paddingHorizontal: SIZE[2],
      borderRadius: BORDER_RADIUS[1],
    },
    add: { borderWidth: STROKE[2], borderColor: COLOR.PRIMARY[500] },
    addLabel: { color: COLOR.PRIMARY[500] },
    proceed: { flex: 1, backgroundColor: COLOR.PRIMARY[500] },
    proceedLabel: { color: COLOR.NEUTRALS.WHITE },
  });
