export { AnimationOverlay } from './AnimationOverlay';
