import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import {
  type DimensionValue,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { MotionView, useReducedMotion } from '@/platform/motion';

export interface ISkeletonBoneProps {
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

const BONE = '#edeef1';
const SHINE = ['#f8f9fa00', '#f8f9fa', '#f8f9fa00'] as const;
const SHINE_WIDTH = 80;
/** Most waits are shorter, and setting dozens of bands going would hold up the very page that they stand for. */
const SHINE_DELAY = 300;

/** A grey block in the place of what is still loading, with a band of light that sweeps over it. */
export function SkeletonBone({ width, height, style }: ISkeletonBoneProps) {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLasting(true), SHINE_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View testID="skeleton-bone" style={[styles.bone, { width, height }, style]}>
      {isLasting && <Shine />}
    </View>
  );
}

function Shine() {
  const [size, setSize] = useState<LayoutRectangle>();
  const isStill = useReducedMotion();
  if (isStill) return null;
  return (
    <View style={StyleSheet.absoluteFill} onLayout={(event) => setSize(event.nativeEvent.layout)}>
      {size && (
        <MotionView {...sweepOver(size)}>
          <LinearGradient colors={SHINE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
        </MotionView>
      )}
    </View>
  );
}

/** The band stands at 45 degrees: long enough to cross the whole block, it starts and ends out of sight beside it. */
function sweepOver({ width, height }: LayoutRectangle) {
  const length = height * Math.SQRT2 + SHINE_WIDTH;
  const overhang = ((length + SHINE_WIDTH) / 2) * Math.SQRT1_2;
  const at = (x: number) => ({ transform: [{ translateX: x - SHINE_WIDTH / 2 }, { rotate: '45deg' }] });
  return {
    style: [styles.shine, { height: length, top: (height - length) / 2 }],
    motion: {
      animationName: { from: at(-overhang), to: at(width + overhang) },
      animationDuration: 1000,
      animationIterationCount: 'infinite',
      animationTimingFunction: 'linear',
    } as const,
  };
}

const styles = StyleSheet.create({
  bone: { backgroundColor: BONE, overflow: 'hidden' },
  shine: { position: 'absolute', left: 0, width: SHINE_WIDTH },
});
