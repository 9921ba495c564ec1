export { EnterOtp } from './EnterOtp';
