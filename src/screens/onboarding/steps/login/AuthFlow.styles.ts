/*
 * Builds the style sheet shared by the frame of the login and the pages of its steps, from the
 * theme's sizes, colours, radii and strokes. Components obtain it through useThemedStyleSheet. One
 * value also serves as a number outside the sheet: AuthStepPage adds body.padding to its scroll
 * offset, so that padding has to stay numeric.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

/**
 * The frame takes the full width up to SIZE[60] and is centred beyond it, so the form stays narrow
 * on a wide screen.
 */
export const generateAuthFlowStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    frame: { flexGrow: 1, flexShrink: 1, width: '100%', maxWidth: SIZE[60], alignSelf: 'center' },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1.5],
      height: SIZE[7.5],
      paddingLeft: SIZE[2],
      // The flow's "Skip" may lie in that corner.
      paddingRight: SIZE[8],
    },
    headerTitle: { flexShrink: 1 },
    banner: { height: SIZE[16.5], justifyContent: 'flex-end', alignItems: 'flex-start' },
    bannerLabel: {
      margin: SIZE[2],
      paddingVertical: SIZE[0.5],
      paddingHorizontal: SIZE[1],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
    consent: {
      paddingHorizontal: SIZE[2],
      paddingBottom: SIZE[1.5],
      textAlign: 'center',
      color: COLOR.TEXT.DISABLED_TEXT,
    },

    body: { gap: SIZE[2], padding: SIZE[2] },
    heading: { gap: SIZE[0.5] },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[0.75] },
    quiet: { color: COLOR.TEXT.SECONDARY_TEXT },
    link: { color: COLOR.PRIMARY[500] },
    unavailable: { opacity: 0.5 },
    footer: {
      paddingVertical: SIZE[1.5],
      paddingHorizontal: SIZE[2],
      borderTopWidth: STROKE[2],
      borderTopColor: COLOR.DIVIDERS.LIGHT,
    },
  });
