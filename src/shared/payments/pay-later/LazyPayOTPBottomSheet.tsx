/*
 * Collects a four-digit code, has it checked through `actions`, and shows a refusal or a way to
 * get another code. Completing the last box starts the check, and the button can repeat it. The
 * verdict doesn't come back from the call but through the `isLazyPayOTPValid` prop, while the
 * local `check` state tells whether a check is running or has ended; a refusal is shown only when
 * both agree. `codeUnderWay` ties a finished check to the code it was started for, so that an
 * outdated one changes nothing here.
 */
import { delay, noop } from 'es-toolkit';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { imageUrl } from '@/config/origins';
import { address, amount, filledText, record, text } from '@/core/shape';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useSecondsLeft, useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { useRawUserStore } from '@/session/user';
import { PayButton } from '@/shared/payments/PayButton';

import { CodeBoxes } from './CodeBoxes';
import type { ILazyPayActions } from './useLazyPayLinking';

export const otpScreenTexts = record({
  title: text,
  /** The customer's phone number follows it. */
  subtitle: text,
  resendTitle: filledText,
  /** The count-down follows it. */
  resendText: text,
  crossIcon: address,
  description: text,
  buttonText: filledText,
  errorText: filledText,
  /** Seconds. */
  resentTime: amount,
});

export interface ILazyPayOTPBottomSheetProps {
  /** As the back end sent it with the method: see `otpScreenTexts`. */
  otpScreenData?: unknown;
  lazyPayWalletId?: string;
  isLazyPayOTPValid?: boolean | null;
  /**
   * The first three actions have the shape that `useLazyPayLinking` returns. The toggle is the
   * sheet's one way to ask for its removal, since `visible` is constantly on.
   */
  actions?: ILazyPayActions & { onLazyPayBSToggle?: () => void };
}

/**
 * Its length sets the number of boxes. The array is shared by every reset, so it must not be
 * changed in place.
 */
const NO_DIGITS: readonly string[] = ['', '', '', ''];
/** Milliseconds for which the spinner shows at least, so that a quick refusal is seen as an answer. */
const SHORTEST_CHECK = 1000;

/** Takes the code that links a LazyPay account. Its owner asks for the first code, and closes it by removing it. */
export function LazyPayOTPBottomSheet(props: ILazyPayOTPBottomSheetProps) {
  const { otpScreenData, lazyPayWalletId = '', isLazyPayOTPValid, actions = {} } = props;
  // Each text has its own fallback, so a partly filled answer still gives a usable sheet.
  const {
    title,
    subtitle = '',
    resendTitle = 'Resend OTP',
    resendText = '',
    crossIcon = imageUrl('close'),
    description,
    buttonText = 'Verify number',
    errorText = 'You’ve entered incorrect OTP',
    resentTime = 30,
  } = otpScreenTexts(otpScreenData) ?? {};
  const { onLazyPayBSToggle = noop } = actions;
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, TEXT } = useTheme().DLS.COLOR;
  const phoneNumber = useRawUserStore(({ user }) => user.phoneNumber);
  const [digits, setDigits] = useState(NO_DIGITS);
  const [check, setCheck] = useState<'none' | 'running' | 'ended'>('none');
  const [isResendClosed, setIsResendClosed] = useState(false);
  // The code being checked, or an empty string when none is. It is a ref because `verify` must see
  // the current value after its wait, not the one of the render that started it.
  const codeUnderWay = useRef('');

  // Null takes back an earlier refusal. A verdict of true is left alone, since the account is
  // linked by then.
  function forgetRefusal(): void {
    if (!isLazyPayOTPValid) actions.setIsLazyOTPValid?.(null);
  }

  // A second press during the check of 1234 does nothing. If 5678 is entered meanwhile, it takes
  // over `codeUnderWay`, so the end of the first check leaves the spinner running for the second.
  async function verify(code: string): Promise<void> {
    if (isLazyPayOTPValid || codeUnderWay.current === code) return;
    codeUnderWay.current = code;
    forgetRefusal();
    setCheck('running');
    // An answer after 200 ms ends the check after 1000 ms; one after 3000 ms ends it after 3000.
    await Promise.all([actions.handleLazyPayAuthentication?.(lazyPayWalletId, code), delay(SHORTEST_CHECK)]);
    if (codeUnderWay.current !== code) return;
    codeUnderWay.current = '';
    setCheck('ended');
  }

  function enter(typed: readonly string[]): void {
    setDigits(typed);
    // `digits` still holds the state before this edit, so going from 123 to 1234 starts a check,
    // while an edit that leaves 1234 as it was doesn't.
    if (typed.every(Boolean) && typed.join('') !== digits.join('')) void verify(typed.join(''));
  }

  // Emptying `codeUnderWay` keeps a check still on its way from setting `check` to ended, so a
  // late refusal of the old code isn't shown under the empty boxes.
  function resend(): void {
    actions.handleLazyPayLinking?.(lazyPayWalletId);
    codeUnderWay.current = '';
    forgetRefusal();
    setDigits(NO_DIGITS);
    setCheck('none');
    setIsResendClosed(true);
  }

  // A verdict of null, when the code couldn't be checked, shows no error and leaves the button
  // enabled for another try. A refused code disables it until a new code is complete.
  const isRefused = check === 'ended' && isLazyPayOTPValid === false;
  return (
    <BaseBottomSheet
      visible
      showDash={false}
      crossIcon={crossIcon}
      onBackButtonPress={onLazyPayBSToggle}
      onBackdropPress={onLazyPayBSToggle}
    >
      <View style={styles.content}>
        <View style={styles.lines}>
          {!!title && (
            <Typography variant="heading-sm-bold" role="heading">
              {title}
            </Typography>
          )}
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
            {`${subtitle}${phoneNumber}`}
          </Typography>
        </View>
        <CodeBoxes digits={digits} isFaulty={isRefused} onChange={enter} />
        <View style={styles.lines}>
          {isRefused && (
            <Typography variant="tag-regular" role="alert" color={ERROR[500]}>
              {errorText}
            </Typography>
          )}
          {isResendClosed ? (
            <ResendCountDown prefix={resendText} seconds={resentTime} onEnd={() => setIsResendClosed(false)} />
          ) : (
            <CustomPressable hitSlop={12} style={styles.resend} onPress={resend}>
              <Typography variant="body-base-bold" color={TEXT.BRAND_TEXT}>
                {resendTitle}
              </Typography>
            </CustomPressable>
          )}
        </View>
        {!!description && (
          <Typography variant="tag-regular" color={TEXT.SECONDARY_TEXT}>
            {description}
          </Typography>
        )}
        <PayButton
          label={buttonText}
          isBusy={check === 'running'}
          disabled={check === 'running' || isRefused || !digits.every(Boolean)}
          onPress={() => void verify(digits.join(''))}
        />
      </View>
    </BaseBottomSheet>
  );
}

/**
 * Mounted only while resending is closed, so each resend starts a new count. `onEnd` brings the
 * resend button back and thereby unmounts this.
 */
function ResendCountDown({ prefix, seconds, onEnd }: { prefix: string; seconds: number; onEnd: () => void }) {
  const secondsLeft = useSecondsLeft(seconds, onEnd);
  return (
    <Typography variant="body-base-regular" color={useTheme().DLS.COLOR.TEXT.SECONDARY_TEXT}>
      {`${prefix}00:${secondsLeft}`}
    </Typography>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[2], padding: SIZE[2], paddingTop: SIZE[3] },
    lines: { gap: SIZE[0.5] },
    resend: { alignSelf: 'flex-start' },
  });
