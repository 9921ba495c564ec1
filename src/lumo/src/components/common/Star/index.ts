export { type IStarProps, Star as default } from './Star';
