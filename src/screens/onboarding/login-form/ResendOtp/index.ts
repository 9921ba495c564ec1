export { ResendOtp } from './ResendOtp';
