export { DropInView, MotionView, useReducedMotion } from './views';
