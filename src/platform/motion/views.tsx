import type { ViewProps } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

import type { IMotionViewProps } from './types';

export { useReducedMotion } from 'react-native-reanimated';

/** A view that moves by itself, with no finger and no script behind it. */
export const MotionView = ({ motion, style, ...props }: IMotionViewProps) => (
  <Animated.View {...props} style={[style, motion]} />
);

/** Fades in from above, and out the same way when it is taken off the screen. */
export const DropInView = (props: ViewProps) => <Animated.View entering={FadeInUp} exiting={FadeOutUp} {...props} />;
