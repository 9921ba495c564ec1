export type { ISwipeToBoostProps } from './shape';
export { SwipeToBoost } from './SwipeToBoost';
