export { CountDownTimmer as default, type ICountDownTimmerProps } from './CountDownTimmer';
export { type ICountDownTime, useCountDown } from './useCountDown';
