export { CountDownTimmer as default, type ICountDownTimmerProps } from './CountDownTimmer';
export { useCountDown } from './useCountDown';
