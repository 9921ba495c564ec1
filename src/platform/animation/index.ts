export { AnimationPlayer } from './AnimationPlayer';
export type { IAnimationHandle, IAnimationPlayerProps } from './types';
