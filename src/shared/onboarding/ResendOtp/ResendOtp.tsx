/*
 * Offers to send the password again once a countdown has run out. The outer component keeps the
 * length of the wait and the number of resends; that number is the button's key, so each resend
 * mounts a new button with a fresh countdown. A press passes through useOneAtATime to `resend`,
 * which begins the new wait before it calls the caller's `onResend`.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useSecondsLeft, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { RESEND, RESEND_OTP, TIMER_LIMIT } from '@/shared/onboarding/otpEntry';
import { useOneAtATime } from '@/utils/useOneAtATime';

interface IResendOtpProps {
  /**
   * What it resolves to isn't looked at, and it may return nothing at all: the new wait has begun
   * either way.
   */
  onResend: () => Promise<unknown> | undefined;
  /** Seconds that the first password is given. */
  firstWait?: number;
  /**
   * Left out, it is RESEND_OTP; an empty text takes it away.
   */
  leadIn?: string;
  /** Without it there is no button. */
  label?: string;
  /** Seconds that aren't shown. */
  hiddenTime?: number;
}

/** Sends the password again, but gives the last one some time to arrive. */
export function ResendOtp({ onResend, firstWait, leadIn = RESEND_OTP, label = RESEND, hiddenTime }: IResendOtpProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // `||`, so that a first wait of 0 also becomes TIMER_LIMIT. Later waits don't use `firstWait`.
  const [wait, setWait] = useState({ seconds: firstWait || TIMER_LIMIT, resends: 0 });
  const { isBusy, attempt } = useOneAtATime();

  async function resend(): Promise<void> {
    // Before the request, so that its length or failure doesn't change the wait. The count must
    // rise: the seconds are often the same as before, and without a new key the finished countdown
    // would stay and leave the button open.
    setWait(({ resends }) => ({ seconds: TIMER_LIMIT, resends: resends + 1 }));
    await onResend();
  }

  return (
    <View style={styles.line}>
      {!!leadIn && <Typography variant="body-base-regular">{leadIn}</Typography>}
      {!!label && (
        <ResendButton
          key={wait.resends}
          label={label}
          wait={wait.seconds}
          hiddenTime={hiddenTime}
          onPress={() => attempt(resend)}
        />
      )}
      {isBusy && <ActivityIndicator size="small" color={styles.button.color} />}
    </View>
  );
}

interface IResendButtonProps extends Pick<IResendOtpProps, 'hiddenTime'> {
  label: string;
  /** Seconds. */
  wait: number;
  onPress: () => void;
}

function ResendButton({ label, wait, hiddenTime, onPress }: IResendButtonProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Relies on the key above to begin again; a new wait of the same length wouldn't show in this
  // argument.
  const secondsLeft = useSecondsLeft(wait);
  // With a wait of 30 the button is disabled from 30 down to 1 and opens at 0.
  const isFinished = secondsLeft <= 0;
  // `hiddenTime` hides a single value: with 30, a wait of 31 shows 31, then no text for a second,
  // then 29.
  return (
    <>
      <CustomPressable hitSlop={12} disabled={!isFinished} onPress={onPress}>
        <Typography variant="body-base-bold" style={[styles.button, !isFinished && styles.unavailable]}>
          {label}
        </Typography>
      </CustomPressable>
      {!isFinished && secondsLeft !== hiddenTime && (
        <Typography variant="body-base-regular" style={styles.time}>
          in {secondsLeft} seconds
        </Typography>
      )}
    </>
  );
}

/**
 * Shared by both components; the spinner takes its colour from the button's style.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SIZE[0.5] },
    button: { color: COLOR.TEXT.BRAND_TEXT, textDecorationLine: 'underline' },
    unavailable: { opacity: 0.5 },
    // Digits of one width, or the line would tremble with each second.
    time: { color: COLOR.TEXT.SECONDARY_TEXT, fontVariant: ['tabular-nums'] },
  });
