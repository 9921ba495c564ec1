import type { ViewProps } from 'react-native';

type Step = { translateX: number | `${number}%` } | { translateY: number | `${number}%` } | { rotate: string };

export interface IKeyframe {
  opacity?: number;
  transform?: readonly Step[];
}

/** An animation or a transition in the words of CSS. Times are in milliseconds. */
export interface Motion {
  /** By "from", "to" or a percentage. */
  animationName?: Readonly<Record<string, IKeyframe>>;
  animationDuration?: number;
  animationDelay?: number;
  animationIterationCount?: 'infinite';
  animationTimingFunction?: 'linear' | 'ease-out' | 'ease-in-out';
  animationFillMode?: 'forwards' | 'backwards';
  transitionProperty?: 'transform' | 'width';
  transitionDuration?: number;
}

export interface IMotionViewProps extends ViewProps {
  motion?: Motion;
}
