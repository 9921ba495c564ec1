import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { ILoginRequest } from './loginRequest';

/** What is reported of a login. `Source` is the screen that the caller named for afterwards. */
export function createLoginEvents({ isFromConsult, source }: Pick<ILoginRequest, 'isFromConsult' | 'source'>) {
  const from = { Source: source ?? {} };
  const kind = { 'Logged In from': isFromConsult ? 'Consult Login' : 'Regular Login' };
  const { trigger } = analytics;
  return {
    handleLoginSeen: () => trigger(EVENT_MAP.LOGIN, from),
    handleConsultLoginSeen: () => trigger(EVENT_MAP.CONSULT_LOGIN_VIEWED, {}),
    handleOtpSeen: () => trigger(EVENT_MAP.OTP_SEEN, { ...kind, ...from }),
    handleOtpResend: () => trigger(EVENT_MAP.OTP_RESEND, from),
    handleAutoFillOtp: () => trigger(EVENT_MAP.AUTOFILL_OTP, { ...from, 'Input Type': 'Autoread' }),
    handleSignUp: () => trigger(EVENT_MAP.SIGNUP, kind),
    handleTriggerOTPVerified: () => trigger(EVENT_MAP.OTP_FILLED, { ...kind, ...from }),
    handleTriggerSignedUp: () => trigger(EVENT_MAP.SIGNED_UP, { ...kind, ...from }),
  };
}
