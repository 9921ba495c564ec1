/*
 * Gives the login sheets their state and their actions. What is typed and which sheet is open live
 * in the component that calls the hook, while the login status and the user come from the shared
 * user store. The actions pair an analytics event with a call to the session, whose outcome comes
 * back through that store or through the callbacks passed in.
 */
import { useState } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { checkIsLoggedIn, resendOtp, sendOtp, useRawUserStore, verifyOtp } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { DIGITS_PATTERN, patternOf, PHONE_PATTERN } from '@/utils/loginPatterns';

/**
 * Both the initial state and the source of `IAuthDetails`: a field added here joins the type as
 * well.
 */
const NOTHING_TYPED = { phoneNumber: '', firstName: '', lastName: '', email: '', action: '' };
export type IAuthDetails = typeof NOTHING_TYPED;

type OnFailure = (message: string) => void;

/**
 * These read nothing of the hook's state, so they stand outside it and stay the same functions
 * from render to render.
 */
const loginSteps = {
  handleLoginSeen: (Source: string): void => {
    // Asked at the moment of the call, so a login since the last render already counts.
    if (!checkIsLoggedIn()) analytics.trigger(EVENT_MAP.LOGIN, { Source });
  },
  handleSendOtp: (phoneNumber: string, Source: string) => {
    analytics.trigger(EVENT_MAP.OTP_SEEN, { Source });
    return sendOtp(phoneNumber);
  },
  handleResendOtp: (phoneNumber: string, Source: string) => {
    analytics.trigger(EVENT_MAP.OTP_RESEND, { Source });
    return resendOtp(phoneNumber);
  },
  handleVerifyOtp: (phoneNumber: string, otp: string, onSuccess?: () => void, onFailure?: OnFailure) =>
    verifyOtp({ phoneNumber, otp, onSuccess, onFailure }),
  handleVerifyOtpWithDetails: (
    phoneNumber: string,
    otp: string,
    firstName: string,
    lastName: string,
    email: string,
    onSuccess?: () => void,
    onFailure?: OnFailure,
  ) => {
    // Triggered before the code is checked, so an attempt with a wrong code counts too.
    // `handleTriggerSignedUp` is a separate event that the caller triggers.
    analytics.trigger(EVENT_MAP.SIGNUP);
    return verifyOtp({ phoneNumber, otp, firstName, lastName, email, onSuccess, onFailure });
  },
  handleAutoFillOtp: (Source: string) => analytics.trigger(EVENT_MAP.AUTOFILL_OTP, { Source }),
  handleTriggerOTPVerified: (Source: string) => analytics.trigger(EVENT_MAP.OTP_FILLED, { Source }),
  handleTriggerSignedUp: () => analytics.trigger(EVENT_MAP.SIGNED_UP),
};

/** The login in two sheets, for a guest who isn't to leave the cart. */
export function useAuthDetails() {
  const [authDetails, setAuthDetails] = useState(NOTHING_TYPED);
  const [openLoginBottomSheet, setOpenLoginBottomSheet] = useState(false);
  const [openVerifyOtpBottomSheet, setOpenVerifyOtpBottomSheet] = useState(false);
  const login = useAppConfig()?.login;
  const currentStatus = useRawUserStore((store) => store.currentLoginStatus);
  const { isLoggedIn, emailRegistered, repeatUser } = useRawUserStore(({ user }) => user);

  const state = {
    openLoginBottomSheet,
    openVerifyOtpBottomSheet,
    authDetails,
    mobileNumberPattern: patternOf(login?.mobileNumberPattern, PHONE_PATTERN),
    numberWithCharactersPattern: patternOf(login?.numberWithCharactersPattern, DIGITS_PATTERN),
    currentStatus,
    isRepeatUser: repeatUser,
    isLoggedIn,
    emailRegistered,
  };
  const actions = {
    ...loginSteps,
    // Merges into what is held at the time, so two updates in one render both survive: a phone
    // number and then an email leave both filled in.
    onAuthDetailsUpdate: (typed: Partial<IAuthDetails>) => setAuthDetails((held) => ({ ...held, ...typed })),
    setOpenLoginBottomSheet,
    setOpenVerifyOtpBottomSheet,
  };
  return { state, actions };
}
