export { Completed, InActive, InComplete, Missed, PlusMinus } from './badges';
export { CircularProgressAndText } from './CircularProgressAndText';
export { CircularProgressHeader } from './CircularProgressHeader';
export { circularProgressHeader } from './shape';
