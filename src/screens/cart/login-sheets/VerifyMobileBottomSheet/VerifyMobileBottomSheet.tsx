import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { Button, type IButtonProps } from '@/shared/onboarding/Button';
import { PhoneNumberInput } from '@/shared/onboarding/PhoneNumberInput';
import { useKeyboardField } from '@/shared/onboarding/useKeyboardField';
import { DIGITS_PATTERN, PHONE_PATTERN } from '@/utils/loginPatterns';

import { LoginSheet, SOURCE } from '../LoginSheet';
import { generateStyles } from '../LoginSheet.styles';
import { useIsOpen } from '../useIsOpen';
import { afterLeaving, afterTyping, errorOnSubmit, type INumberPatterns, NO_NUMBER } from './numberEntry';

export interface IVerifyMobileBottomSheetProps extends Partial<INumberPatterns>, Pick<IButtonProps, 'privacyInfoUrls'> {
  isVisible?: boolean;
  title?: string;
  subtitle?: string;
  cta?: { label: string };
  isLoading?: boolean;
  placeholderTextColor?: string;
  /** The one that was sent before, for who comes back to change it. */
  phoneNumber?: string;
  /** Resolves to nothing when no password was sent, and has told the customer why. */
  sendOTP?: (phoneNumber: string, source: string) => Promise<unknown>;
  onAuthDetailsUpdate?: (details: { phoneNumber: string }) => void;
  handleLoginSeen?: (source: string) => void;
  setOpenLoginBottomSheet?: (isOpen: boolean) => void;
  setOpenVerifyOtpBottomSheet?: (isOpen: boolean) => void;
  actions?: { onClose?: () => void };
}

/** Asks a guest for the number that the password goes to. */
export function VerifyMobileBottomSheet({
  isVisible = false,
  title = 'Verify Your Mobile Number',
  subtitle = 'All updates regarding your order will be sent to this number',
  cta,
  isLoading = false,
  placeholderTextColor,
  mobileNumberPattern = PHONE_PATTERN,
  numberWithCharactersPattern = DIGITS_PATTERN,
  privacyInfoUrls,
  phoneNumber: sentNumber = '',
  actions,
  ...owner
}: IVerifyMobileBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const patterns = { mobileNumberPattern, numberWithCharactersPattern };
  const [entry, setEntry] = useState(() => afterTyping(NO_NUMBER, sentNumber, patterns));
  const { phoneNumber, errorMessage, isSubmitDisabled } = entry;
  const field = useKeyboardField();
  const isOpen = useIsOpen();
  const isSending = useRef(false);

  const reportSeen = useEffectEvent(() => owner.handleLoginSeen?.(SOURCE));
  useEffect(() => {
    if (isVisible) reportSeen();
  }, [isVisible]);

  async function submit(): Promise<void> {
    if (isLoading || isSending.current) return;
    const error = errorOnSubmit(phoneNumber, mobileNumberPattern);
    setEntry({ ...entry, errorMessage: error });
    if (error) return;

    isSending.current = true;
    owner.onAuthDetailsUpdate?.({ phoneNumber });
    const isSent = await owner.sendOTP?.(phoneNumber, SOURCE);
    isSending.current = false;
    // The next sheet says that the password is on its way.
    if (!isSent || !isOpen()) return;
    owner.setOpenLoginBottomSheet?.(false);
    owner.setOpenVerifyOtpBottomSheet?.(true);
  }

  return (
    <LoginSheet isVisible={isVisible} title={title} onClose={actions?.onClose}>
      <View style={styles.form}>
        <Typography variant="body-base-regular" style={styles.subtitle}>
          {subtitle}
        </Typography>
        <PhoneNumberInput
          ref={field}
          value={phoneNumber}
          errorMessage={errorMessage}
          placeholderTextColor={placeholderTextColor}
          onChangeText={(text) => setEntry((held) => afterTyping(held, text, patterns))}
          onBlur={() => setEntry(afterLeaving)}
        />
        <Button
          label={cta?.label ?? 'Get OTP'}
          disabled={isLoading || isSubmitDisabled}
          privacyInfoUrls={privacyInfoUrls}
          onPress={() => void submit()}
        />
      </View>
    </LoginSheet>
  );
}
