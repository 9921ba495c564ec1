import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';
import { convertHexToRGBA } from '../../../utils';

export const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.6) },
    bottom: { justifyContent: 'flex-end' },
    center: { justifyContent: 'center', alignItems: 'center' },
    // Taps beside what the content draws still reach the backdrop.
    content: { pointerEvents: 'box-none' },
  });

/** A sheet comes up from below while the screen behind it is dimmed. */
export const RISE = {
  animationName: { from: { transform: [{ translateY: '100%' }] }, to: { transform: [{ translateY: '0%' }] } },
  animationDuration: 250,
  animationTimingFunction: 'ease-out',
} as const;
