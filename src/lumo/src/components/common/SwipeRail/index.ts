export { SwipeRail as default } from './SwipeRail';
