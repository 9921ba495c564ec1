import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { useReFetchAppConfig } from '@/session/launch-fetches';
import { checkIsLoggedIn, hydrateUnknownUser, resendOtp, sendOtp, verifyOtp } from '@/session/user';

import type { ICustomerDetails } from '../EnterDetails';
import { createLoginEvents } from './loginEvents';
import type { ILoginRequest } from './loginRequest';

/** What the customer has typed so far, and the calls that it goes into. */
export function useOtpLogin(request: ILoginRequest) {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [details, setDetails] = useState<ICustomerDetails>();
  const { handleRefetchAppConfig } = useReFetchAppConfig('Login');
  const events = createLoginEvents(request);
  const source = request.loginRoute.toLowerCase();

  const arrive = useEffectEvent(() => {
    void hydrateUnknownUser();
    if (!checkIsLoggedIn()) events.handleLoginSeen();
    if (request.isFromConsult) events.handleConsultLoginSeen();
  });
  useEffect(() => arrive(), []);

  function sendOTP(number: string, navigator: NavigationProp<ParamListBase>): void {
    setPhoneNumber(number);
    // They belong to the number that was sent before.
    setDetails(undefined);
    events.handleOtpSeen();
    const [success, failure] = [{ route: SCREENS.ENTER_OTP }, { route: SCREENS.ENTER_DETAILS }];
    // To "navigate" would close what a link has opened above the login meanwhile.
    const navigate = (name: string) => navigator.dispatch({ type: 'PUSH', payload: { name } });
    void sendOtp(number, { navigator: { navigate }, success, failure }, source);
  }

  function onOtpResend() {
    events.handleOtpResend();
    return resendOtp(phoneNumber, source);
  }

  function verify(otp: string, onFailure: (message: string) => void): void {
    if (details) events.handleSignUp();
    function onSuccess() {
      void handleRefetchAppConfig();
      if (details) events.handleTriggerSignedUp();
    }
    void verifyOtp({ ...details, phoneNumber, otp, source, onSuccess, onFailure });
  }

  const { handleAutoFillOtp, handleTriggerOTPVerified } = events;
  return {
    isSignUp: details !== undefined,
    sendOTP,
    onAuthDetailsUpdate: setDetails,
    /** For the screen that asks for the password. */
    otpEntry: { phoneNumber, verifyOtp: verify, onOtpResend, handleAutoFillOtp, handleTriggerOTPVerified },
  };
}
