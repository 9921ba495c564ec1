export { Completed, InActive, InComplete, InitialState, Missed, PlusMinus } from './badges';
export { CircularProgressAndText } from './CircularProgressAndText';
export { CircularProgressHeader } from './CircularProgressHeader';
export { circularProgressAndText, circularProgressHeader } from './shape';
