export { ImCountDown as default, type ImCountDownProps } from './ImCountDown';
