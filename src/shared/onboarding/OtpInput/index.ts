export { type IOtpInputProps, OtpInput } from './OtpInput';
