export { type ISwipeRailProps, SwipeRail as default } from './SwipeRail';
