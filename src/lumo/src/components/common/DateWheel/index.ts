export { DateWheel as default, type IDateWheelProps } from './DateWheel';
