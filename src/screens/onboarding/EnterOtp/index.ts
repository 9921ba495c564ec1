export { EnterOtp, type IEnterOtpProps } from './EnterOtp';
