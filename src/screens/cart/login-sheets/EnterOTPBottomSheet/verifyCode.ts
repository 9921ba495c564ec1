import type { IAuthDetails } from '@/stores/checkout';

import { SOURCE } from '../LoginSheet';

type OnFailure = (message: string) => void;

export interface IVerification {
  authDetails?: Partial<IAuthDetails>;
  /** Only "PDP" logs a known number in without making it a sign-up. */
  fromScreen?: string;
  shouldFetchCartOnLogin?: boolean;
  verifyOtp?: (phoneNumber: string, otp: string, onSuccess: () => void, onFailure: OnFailure) => Promise<void>;
  verifyOtpWithDetails?: (
    phoneNumber: string,
    otp: string,
    firstName: string,
    lastName: string,
    email: string,
    onSuccess: () => void,
    onFailure: OnFailure,
  ) => Promise<void>;
  handleRefetchAppConfig: () => unknown;
  handleTriggerOTPVerified?: (source: string) => void;
  handleTriggerSignedUp?: () => void;
  setOpenVerifyOtpBottomSheet?: (isOpen: boolean) => void;
  actions?: { onClose?: () => void; fetchCart?: () => unknown };
}

/** Logs the customer in or signs them up, and closes the sheet. Resolves when the back end has answered. */
export async function verifyCode(otp: string, owner: IVerification, onFailure: OnFailure): Promise<void> {
  const { authDetails = {}, fromScreen = 'PDP' } = owner;
  const { phoneNumber = '', action } = authDetails;

  function onLoggedIn(): void {
    owner.handleRefetchAppConfig();
    if (owner.shouldFetchCartOnLogin) owner.actions?.fetchCart?.();
    owner.handleTriggerOTPVerified?.(SOURCE);
    owner.setOpenVerifyOtpBottomSheet?.(false);
  }

  function onSignedUp(): void {
    owner.handleRefetchAppConfig();
    owner.handleTriggerOTPVerified?.(SOURCE);
    owner.handleTriggerSignedUp?.();
    owner.setOpenVerifyOtpBottomSheet?.(false);
  }

  if (action !== 'signup' && fromScreen === 'PDP') return owner.verifyOtp?.(phoneNumber, otp, onLoggedIn, onFailure);
  const { firstName = '', lastName = '', email = '' } = action === 'signup' ? authDetails : {};
  return owner.verifyOtpWithDetails?.(phoneNumber, otp, firstName, lastName, email, onSignedUp, onFailure);
}
