export { AnimationPlayer } from './AnimationPlayer';
export type { IAnimationHandle } from './types';
