import { useEffect, useId } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';

import { useTheme } from '../../../theme';

export interface IRingLook {
  activeStrokeColor?: string;
  /** The arc's colour runs to this one at the foot of the ring. */
  activeStrokeSecondaryColor?: string;
  activeStrokeWidth?: number;
  inActiveStrokeColor?: string;
  inActiveStrokeWidth?: number;
  inActiveStrokeOpacity?: number;
  /** Fills the disc inside the ring. */
  circleBackgroundColor?: string;
  /** Milliseconds that the arc takes to a new length. */
  duration?: number;
}

interface Props extends IRingLook {
  radius: number;
  /** How much of the ring is filled, from 0 to 1. */
  share: number;
  initialShare: number;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

export function Ring({
  radius,
  share,
  initialShare,
  activeStrokeColor,
  activeStrokeSecondaryColor,
  activeStrokeWidth = 8,
  inActiveStrokeColor,
  inActiveStrokeWidth = 8,
  inActiveStrokeOpacity = 0.1,
  circleBackgroundColor = 'transparent',
  duration = 500,
}: Props) {
  const { COLOR } = useTheme().DLS;
  const gradientId = useId();
  const arcColor = activeStrokeColor || COLOR.SUCCESS[500];

  const ringWidth = Math.max(activeStrokeWidth, inActiveStrokeWidth);
  const middle = { cx: radius, cy: radius, r: radius - ringWidth / 2, fill: 'none' };
  const length = 2 * Math.PI * middle.r;

  const shownShare = useSharedValue(initialShare);
  useEffect(() => {
    shownShare.set(withTiming(share, { duration }));
  }, [shownShare, share, duration]);
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - shownShare.get()),
    // The round ends of an arc without length would show as a dot.
    strokeOpacity: shownShare.get() > 0 ? 1 : 0,
  }));

  return (
    <Svg width={radius * 2} height={radius * 2}>
      <Defs>
        <LinearGradient id={gradientId} x1={1} y1={0} x2={0} y2={0}>
          <Stop offset={0} stopColor={arcColor} />
          <Stop offset={1} stopColor={activeStrokeSecondaryColor || arcColor} />
        </LinearGradient>
      </Defs>
      <Circle cx={radius} cy={radius} r={radius - ringWidth} fill={circleBackgroundColor} />
      <Circle
        {...middle}
        stroke={inActiveStrokeColor || COLOR.NEUTRALS.BLACK}
        strokeWidth={inActiveStrokeWidth}
        strokeOpacity={inActiveStrokeOpacity}
      />
      <AnimatedCircle
        {...middle}
        animatedProps={arc}
        stroke={`url(#${gradientId})`}
        strokeWidth={activeStrokeWidth}
        strokeLinecap="round"
        strokeDasharray={[length, length]}
        transform={`rotate(-90 ${radius} ${radius})`}
      />
    </Svg>
  );
}
