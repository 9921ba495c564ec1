/*
 * Shows the resend line with its countdown. `ResendButton` holds the moment from which a press is
 * allowed, and `WaitingButton` counts down to it, staying disabled until then. Both labels come
 * from the step's data, and without a button label there is neither button nor countdown.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { toast } from '@/core/toast';
import { useCountDown } from '@/lumo/src/components/common/CountDownTimmer';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { TIMER_LIMIT } from '@/shared/onboarding/otpEntry';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { generateAuthFlowStyles } from './AuthFlow.styles';
import { handleResendOtp } from './authRequests';
import { useAuthCall } from './useAuthCall';
import { useAuthStore, useAuthStoreCurrentStepsData } from './useAuthStore';

/**
 * Gives a point in time in epoch milliseconds, not a duration: 30 seconds at 1,000,000 gives
 * 1,030,000.
 */
const inSeconds = (seconds: number) => Date.now() + seconds * 1000;

/** Sends the password again, but gives the last one some time to arrive. */
export function ResendButton() {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  const phoneNumber = useAuthStore((state) => state.phoneNumber);
  const { currentStepData, source } = useAuthStoreCurrentStepsData();
  const { resendOTPLabel, resendOTPButtonLabel, resendTimerValue = TIMER_LIMIT } = currentStepData ?? {};
  // The initialiser runs on the first render only, so a `resendTimerValue` that changes later
  // doesn't move a wait that has begun.
  const [isAllowedAt, setIsAllowedAt] = useState(() => inSeconds(resendTimerValue));
  const { isLoading, call } = useAuthCall();

  function resend() {
    analytics.trigger(EVENT_MAP.APP_OTP_RESEND, { source, phoneNumber });
    // The step's `resendTimerValue` sets the first wait only; from here on it is `TIMER_LIMIT`.
    // The wait is set before the request is made, so it doesn't depend on the outcome.
    setIsAllowedAt(inSeconds(TIMER_LIMIT));
    return handleResendOtp(phoneNumber);
  }

  return (
    <View style={styles.line}>
      {!!resendOTPLabel && <Typography variant="body-base-regular">{resendOTPLabel}</Typography>}
      {!!resendOTPButtonLabel && (
        <WaitingButton
          key={isAllowedAt}
          label={resendOTPButtonLabel}
          isAllowedAt={isAllowedAt}
          onPress={() => call(resend, { onAnswer: (message) => toast('success', message) })}
        />
      )}
      {isLoading && <ActivityIndicator size="small" color={styles.link.color} />}
    </View>
  );
}

/**
 * The parent uses the moment as `key`, so a new wait mounts a new button and its countdown state
 * starts afresh.
 */
function WaitingButton({ label, isAllowedAt, onPress }: { label: string; isAllowedAt: number; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  // The label adds both parts up to plain seconds: 1 minute and 5 seconds read "in 65 seconds".
  const { time, isFinished } = useCountDown(isAllowedAt);
  return (
    <View style={styles.line}>
      <CustomPressable hitSlop={12} disabled={!isFinished} onPress={onPress}>
        <Typography variant="body-base-bold" style={[styles.link, !isFinished && styles.unavailable]}>
          {label}
        </Typography>
      </CustomPressable>
      {!isFinished && (
        <Typography variant="body-base-regular" style={[styles.quiet, { fontVariant: ['tabular-nums'] }]}>
          in {Number(time.minutes) * 60 + Number(time.seconds)} seconds
        </Typography>
      )}
    </View>
  );
}
