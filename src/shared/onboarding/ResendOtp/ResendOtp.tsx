import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountDown } from '@/lumo/src/components/common/CountDownTimmer';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { RESEND, RESEND_OTP, TIMER_LIMIT } from '@/shared/onboarding/otpEntry';

interface IResendOtpProps {
  /** Resolves to nothing when no password was sent. */
  onResend: () => Promise<unknown>;
  /** Seconds that the first password is given. */
  firstWait?: number;
}

/** Sends the password again, but gives the last one some time to arrive. */
export function ResendOtp({ onResend, firstWait = TIMER_LIMIT }: IResendOtpProps) {
  const [isAllowedAt, setIsAllowedAt] = useState(() => Date.now() + firstWait * 1000);
  async function resend() {
    if (await onResend()) setIsAllowedAt(Date.now() + TIMER_LIMIT * 1000);
  }
  return <ResendLine key={isAllowedAt} isAllowedAt={isAllowedAt} onPress={() => void resend()} />;
}

function ResendLine({ isAllowedAt, onPress }: { isAllowedAt: number; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { time, isFinished } = useCountDown(isAllowedAt);
  return (
    <View style={styles.line}>
      <Typography variant="body-base-regular">{RESEND_OTP}</Typography>
      {isFinished ? (
        <CustomPressable hitSlop={12} onPress={onPress}>
          <Typography variant="body-base-bold" style={styles.button}>
            {RESEND}
          </Typography>
        </CustomPressable>
      ) : (
        <Typography variant="body-base-regular" style={styles.time}>
          {RESEND} in {Number(time.minutes) * 60 + Number(time.seconds)} seconds
        </Typography>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    button: { color: COLOR.TEXT.BRAND_TEXT, textDecorationLine: 'underline' },
    // Digits of one width, or the line would tremble with each second.
    time: { color: COLOR.TEXT.SECONDARY_TEXT, fontVariant: ['tabular-nums'] },
  });
