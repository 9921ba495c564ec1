import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { MotionView, useReducedMotion } from '@/platform/motion';

interface IShimmerToastV2Props {
  children?: ReactNode;
  backgroundColor?: string;
  fullWidth?: boolean;
}

/** A band of light sweeps over the content, again and again. */
export function ShimmerToastV2({ children, backgroundColor, fullWidth = false }: IShimmerToastV2Props) {
  const styles = useThemedStyleSheet(generateStyles, { backgroundColor, fullWidth });
  const isStill = useReducedMotion();
  return (
    <View style={styles.block}>
      <View style={styles.frame}>
        {children}
        {!isStill && <MotionView testID="shimmer" style={styles.band} motion={styles.sweep} />}
      </View>
    </View>
  );
}

interface ILook {
  backgroundColor?: string;
  fullWidth: boolean;
}

function generateStyles({ DLS: { COLOR }, DIMENSION }: ITheme, { backgroundColor, fullWidth }: ILook) {
  const { width } = DIMENSION.window;
  const at = (x: number) => ({ transform: [{ translateX: x }, { rotate: '-45deg' }] });
  return {
    ...StyleSheet.create({
      block: { alignSelf: 'flex-start', justifyContent: 'center', width: fullWidth ? '100%' : undefined },
      frame: { width: '100%', overflow: 'hidden', backgroundColor: backgroundColor ?? COLOR.ERROR[500] },
      band: {
        ...StyleSheet.absoluteFill,
        width: '80%',
        backgroundColor: COLOR.NEUTRALS.WHITE,
        opacity: 0.2,
        pointerEvents: 'none',
      },
    }),
    sweep: {
      animationName: { from: at(-width), to: at(width) },
      animationDuration: 2000,
      animationTimingFunction: 'ease-in-out',
      animationIterationCount: 'infinite',
    } as const,
  };
}
