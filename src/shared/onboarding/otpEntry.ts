export const RESEND_OTP = 'Didn’t receive the OTP? ';
export const RESEND = 'Resend OTP';
export const EDIT_PHONE_NUMBER = 'Edit';
/** Seconds before the password may be sent again. */
export const TIMER_LIMIT = 30;
export const OTP_LENGTH = 4;
