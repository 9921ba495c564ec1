export { CountdownIndicator } from './CountdownIndicator';
export { boostTimer } from './shape';
export { ShimmerToast } from './ShimmerToast';
export { TimeLeft } from './TimeLeft';
