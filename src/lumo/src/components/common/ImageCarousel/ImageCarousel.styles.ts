import { StyleSheet } from 'react-native';

import type { ITheme } from '../../../theme';

export const generateStyles = ({ DLS: { SIZE } }: ITheme, { bgColor }: { bgColor: string }) =>
  StyleSheet.create({
    band: { width: '100%', height: SIZE[45], overflow: 'hidden', backgroundColor: bgColor || 'transparent' },
    // The carousel leaves a gap below its pages, which stays out of sight.
    pages: { height: SIZE[46] },
    bullets: { position: 'absolute', bottom: SIZE[3.5], left: SIZE[6], pointerEvents: 'none' },
  });
