export { AnimationPlayer } from './AnimationPlayer';
export type { IAnimationPlayerProps } from './types';
