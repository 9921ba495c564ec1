import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

interface Params {
  backdropColor?: string;
  /** What the status bar covers. */
  topInset?: number;
}

export const generateStyles = ({ DLS: { COLOR } }: ITheme, { backdropColor, topInset }: Params) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: topInset,
      backgroundColor: backdropColor ?? convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.6),
    },
    bottom: { justifyContent: 'flex-end' },
    center: { justifyContent: 'center', alignItems: 'center' },
    free: {},
    // A browser gives it the focus, and would draw the ring for that around the whole window.
    backdrop: { position: 'absolute', inset: 0, outlineStyle: 'solid', outlineWidth: 0 },
    // Content that is too tall gives way, so that it scrolls.
    content: { flexShrink: 1 },
  });

/** A sheet comes up from below while the screen behind it is dimmed. */
export const RISE = {
  animationName: { from: { transform: [{ translateY: '100%' }] }, to: { transform: [{ translateY: '0%' }] } },
  animationDuration: 250,
  animationTimingFunction: 'ease-out',
} as const;
