export { SwipeToBoost } from './SwipeToBoost';
