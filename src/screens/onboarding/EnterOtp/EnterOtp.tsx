import { useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { Button, type IButtonProps } from '@/shared/onboarding/Button';
import { EDIT_PHONE_NUMBER, OTP_LENGTH } from '@/shared/onboarding/otpEntry';
import { OtpInput } from '@/shared/onboarding/OtpInput';
import { ResendOtp } from '@/shared/onboarding/ResendOtp';
import { useFocusOnArrival } from '@/shared/onboarding/useFocusOnArrival';

import { type ILoginPageProps, LoginPage } from '../login-form/LoginPage';

export interface IEnterOtpProps
  extends Pick<ILoginPageProps, 'title' | 'bannerImage'>, Pick<IButtonProps, 'privacyInfoUrls'> {
  /** Says where the password went. Ten digits in it stand for the customer's number. */
  subtitle: string;
  cta: Pick<IButtonProps, 'label'>;
  phoneNumber: string;
  isLoading: boolean;
  /** Hands on why a password was refused. */
  verifyOtp: (otp: string, onFailure: (message: string) => void) => void;
  onOtpResend: () => Promise<unknown>;
  handleAutoFillOtp: () => void;
  /** The password is whole. */
  handleTriggerOTPVerified: () => void;
  onEdit: () => void;
}

/** In milliseconds. Until the screen has moved in and the loader has faded, the field wouldn't keep the focus. */
const PAUSE_BEFORE_FOCUS = 500;

/** The last step of the login: the password that has just been sent. */
export function EnterOtp({
  title,
  subtitle,
  bannerImage,
  cta,
  privacyInfoUrls,
  phoneNumber,
  isLoading,
  verifyOtp,
  onOtpResend,
  handleAutoFillOtp,
  handleTriggerOTPVerified,
  onEdit,
}: IEnterOtpProps) {
  const { COLOR } = useTheme().DLS;
  const [otp, setOtp] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const field = useRef<TextInputInstance>(null);
  useFocusOnArrival(() => field.current?.focus(), PAUSE_BEFORE_FOCUS, isLoading);

  function verify(password: string): void {
    Keyboard.dismiss();
    setErrorMessage('');
    verifyOtp(password, setErrorMessage);
  }

  return (
    <LoginPage
      title={title}
      bannerImage={bannerImage}
      subtitle={nameNumber(subtitle, phoneNumber)}
      subtitleButton={
        <CustomPressable hitSlop={12} onPress={onEdit}>
          <Typography variant="body-base-bold" color={COLOR.PRIMARY[500]}>
            {EDIT_PHONE_NUMBER}
          </Typography>
        </CustomPressable>
      }
    >
      <OtpInput
        ref={field}
        value={otp}
        errorMessage={errorMessage}
        onChange={(typed) => {
          setOtp(typed);
          setErrorMessage('');
        }}
        onComplete={(password) => {
          handleTriggerOTPVerified();
          verify(password);
        }}
        onAutoFill={handleAutoFillOtp}
      />
      <ResendOtp onResend={onOtpResend} />
      <Button
        label={cta.label}
        disabled={isLoading || otp.length < OTP_LENGTH}
        privacyInfoUrls={privacyInfoUrls}
        onPress={() => verify(otp)}
      />
    </LoginPage>
  );
}

const SAMPLE_NUMBER = /\d{10}/;

const nameNumber = (subtitle: string, phoneNumber: string): string =>
  SAMPLE_NUMBER.test(subtitle) ? subtitle.replace(SAMPLE_NUMBER, phoneNumber) : `${subtitle} ${phoneNumber}`.trim();
