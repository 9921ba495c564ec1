/*
 * Sets up React Native's layout animation for one coming change, with the same easing, duration
 * and property for views that appear, move or vanish.
 */
import { LayoutAnimation, type LayoutAnimationProperty } from 'react-native';

interface ITransition {
  toggleDuration?: number;
  animation?: LayoutAnimationProperty;
}

/** Makes the next change of the layout glide. */
export function transitionAnimation({ toggleDuration = 220, animation = 'scaleXY' }: ITransition = {}): void {
  const phase = { type: 'easeInEaseOut', duration: toggleDuration, property: animation } as const;
  LayoutAnimation.configureNext({ duration: 500, create: phase, update: phase, delete: phase });
}
