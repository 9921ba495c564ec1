export { CircularProgressBar as default, type ICircularProgressBar } from './CircularProgressBar';
