import { useRef, useState } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { Button, type IButtonProps } from '@/shared/onboarding/Button';
import { EDIT_PHONE_NUMBER, OTP_LENGTH, TIMER_LIMIT } from '@/shared/onboarding/otpEntry';
import { OtpInput } from '@/shared/onboarding/OtpInput';
import { ResendOtp } from '@/shared/onboarding/ResendOtp';
import { useFocusOnArrival } from '@/shared/onboarding/useFocusOnArrival';
import { useKeyboardField } from '@/shared/onboarding/useKeyboardField';

import { LoginSheet, SOURCE } from '../LoginSheet';
import { generateStyles } from '../LoginSheet.styles';
import { type IVerification, verifyCode } from './verifyCode';

/** In milliseconds. */
const PAUSE_BEFORE_FOCUS = 150;

interface IOtpFormProps extends IVerification, Pick<IButtonProps, 'privacyInfoUrls'> {
  assistiveText?: string;
  cta?: { label: string };
  /** Seconds until the first password may be sent again. */
  resendTime?: number;
  placeholderTextColor?: string;
  onOtpResend?: (phoneNumber: string, source: string) => Promise<unknown>;
  handleAutoFillOtp?: (source: string) => void;
  setOpenLoginBottomSheet?: (isOpen: boolean) => void;
}

function OtpForm({ assistiveText, cta, resendTime, placeholderTextColor, privacyInfoUrls, ...owner }: IOtpFormProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const phoneNumber = owner.authDetails?.phoneNumber ?? '';
  const [{ otp, errorMessage }, setEntry] = useState({ otp: '', errorMessage: '' });
  const refuse = (reason: string) => setEntry((entry) => ({ ...entry, errorMessage: reason }));
  const field = useKeyboardField();
  useFocusOnArrival(() => field.current?.focus(), PAUSE_BEFORE_FOCUS);
  const beingChecked = useRef(new Set<string>());

  async function verify(code: string): Promise<void> {
    if (beingChecked.current.has(code)) return;
    beingChecked.current.add(code);
    await verifyCode(code, owner, (reason) =>
      setEntry((entry) => (entry.otp === code ? { ...entry, errorMessage: reason } : entry)),
    );
    beingChecked.current.delete(code);
  }

  function resend(): Promise<unknown> | undefined {
    setEntry({ otp: '', errorMessage: '' });
    return owner.onOtpResend?.(phoneNumber, SOURCE);
  }

  function editNumber(): void {
    owner.setOpenLoginBottomSheet?.(true);
    owner.setOpenVerifyOtpBottomSheet?.(false);
  }

  function submit(): void {
    void verify(otp);
    owner.setOpenVerifyOtpBottomSheet?.(false);
  }

  return (
    <View style={styles.form}>
      <View style={styles.subtitleRow}>
        <Typography variant="body-base-regular" style={styles.subtitle}>
          OTP Sent to {phoneNumber}
        </Typography>
        <CustomPressable hitSlop={12} onPress={editNumber}>
          <Typography variant="body-base-bold" style={styles.edit}>
            {EDIT_PHONE_NUMBER}
          </Typography>
        </CustomPressable>
      </View>
      <View>
        <OtpInput
          ref={field}
          value={otp}
          errorMessage={errorMessage}
          placeholderTextColor={placeholderTextColor}
          onChange={(typed) => setEntry({ otp: typed, errorMessage: '' })}
          onOtherCharacters={() => refuse('Please enter valid OTP')}
          onComplete={(code) => void verify(code)}
          onAutoFill={() => owner.handleAutoFillOtp?.(SOURCE)}
          onBlur={() => {
            if (otp && otp.length < OTP_LENGTH) refuse('Please enter 4 digit OTP');
          }}
        />
        {!errorMessage && !!assistiveText && (
          <Typography variant="tag-regular" style={styles.assistiveText}>
            {assistiveText}
          </Typography>
        )}
      </View>
      <ResendOtp firstWait={resendTime} hiddenTime={TIMER_LIMIT} onResend={resend} />
      <Button
        label={cta?.label ?? ''}
        disabled={!!errorMessage || otp.length < OTP_LENGTH}
        privacyInfoUrls={privacyInfoUrls}
        onPress={submit}
      />
    </View>
  );
}

export interface IEnterOTPBottomSheetProps extends IOtpFormProps {
  isVisible?: boolean;
  title?: string;
}

/** Takes the password that has just been sent. Its timers start when the sheet before it has gone and it shows. */
export function EnterOTPBottomSheet({ isVisible = false, title = '', ...form }: IEnterOTPBottomSheetProps) {
  return (
    <LoginSheet isVisible={isVisible} title={title} onClose={form.actions?.onClose}>
      <OtpForm {...form} />
    </LoginSheet>
  );
}
