/*
 * Shows the one-time password field, verifies the entry and lets the customer ask for another
 * password. The value lives in react-hook-form and reaches OtpInput through useController. A
 * complete entry and a press of the button both go through submit to verify, which makes the call.
 * A success is handled by the two callbacks given to the verification hook, a refusal by
 * showRefusal, which puts the error on the field.
 */
import { omit } from 'es-toolkit';
import { useEffect } from 'react';
import { useController, useForm } from 'react-hook-form';
import { Keyboard, View } from 'react-native';

import { toast } from '@/core/toast';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { OtpInput } from '@/shared/onboarding/OtpInput';
import { ResendOtp } from '@/shared/onboarding/ResendOtp';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { generateAuthFlowStyles } from './AuthFlow.styles';
import { OTP_FORM } from './authForms';
import { useAuthResendOtp, useAuthVerifyOtpForExistingUser } from './authRequests';
import { AuthStepPage } from './AuthStepPage';
import type { ILoginFailure } from './useAuthCall';
import { useAuthStore, useAuthStoreCurrentStepsData } from './useAuthStore';
import { useHeldBackActions } from './useHeldBackActions';

export function AuthOtp() {
  const styles = useThemedStyleSheet(generateAuthFlowStyles);
  // "Edit" passes the full length of steps to back, so it returns to the number whether or not the
  // details step lay in between. After PHONE, DETAILS and OTP that is back(3).
  const { phoneNumber, email, firstName, lastName, authType, actionsPostLogin, steps, back } = useAuthStore();
  const { currentStepData, source } = useAuthStoreCurrentStepsData();
  const { subtitle, editButtonLabel, fields, resendOTPLabel, resendOTPButtonLabel, resendTimerValue } =
    currentStepData ?? {};
  const resending = useAuthResendOtp();
  const { runHeldBackActions, refresh } = useHeldBackActions();
  // A field named otp in the step's data replaces OTP_FORM as a whole. The two are not merged, so
  // a part which that field leaves out is not filled in from OTP_FORM here.
  const { rules, validRegex, placeholder, props = {} } = fields?.find(({ name }) => name === 'otp') ?? OTP_FORM;
  const { control, handleSubmit, setError, trigger, formState } = useForm({
    mode: 'onChange',
    defaultValues: { otp: props.defaultValue ?? '' },
  });
  const { field, fieldState } = useController({ control, name: 'otp', rules });
  const who = { source, phoneNumber };

  // The dependencies are the two plain values and not who, which is built anew during render and
  // would send the event again.
  useEffect(() => analytics.trigger(EVENT_MAP.APP_OTP_SEEN, { source, phoneNumber }), [source, phoneNumber]);

  function welcome(message?: string): void {
    toast('success', message);
    // Whatever is not 'LOGIN', an unset authType included, is reported as a sign-up.
    if (authType === 'LOGIN') analytics.trigger(EVENT_MAP.APP_OTP_VERIFIED, { ...who, authType });
    else analytics.trigger(EVENT_MAP.APP_SIGN_UP_OTP_VERIFIED, { ...who, authType: 'SIGN_UP' });
  }
  // An empty or unset actionsPostLogin leads to refresh, anything else to the held-back actions.
  // AuthenticationContainer starts those actions too once the user is logged in, and the tests
  // expect a single run.
  const verification = useAuthVerifyOtpForExistingUser(welcome, () =>
    actionsPostLogin?.length ? void runHeldBackActions() : refresh(),
  );

  function verify({ otp }: { otp: string }): void {
    function prepare(): void {
      Keyboard.dismiss();
      analytics.trigger(EVENT_MAP.APP_OTP_NEXT, who);
    }
    // The field shows told while the event carries message, so what the customer reads can differ
    // from what is reported.
    function showRefusal({ told, message }: ILoginFailure): void {
      analytics.trigger(EVENT_MAP.APP_OTP_ERROR, { ...who, message });
      setError('otp', { message: told });
    }
    verification.call({ phoneNumber, otp, email, firstName, lastName }, { onSend: prepare, onFailure: showRefusal });
  }

  const resend = () =>
    resending.follow(phoneNumber, {
      onSend: () => analytics.trigger(EVENT_MAP.APP_OTP_RESEND, who),
      onAnswer: (message) => toast('success', message),
    });

  // An invalid entry only dims the button and does not disable it, so the same password can be
  // sent again after a refusal. handleSubmit validates on each press and keeps an invalid entry
  // from being sent. OtpInput's onComplete awaits trigger for the same reason.
  const submit = () => void handleSubmit(verify)();

  return (
    <AuthStepPage
      subtitle={subtitle?.replace('__PHONE_NUMBER__', phoneNumber)}
      subtitleButton={
        !!editButtonLabel && (
          <CustomPressable testID="editPhoneNumber" hitSlop={12} onPress={() => back(steps.length)}>
            <Typography variant="body-base-bold" style={styles.link}>
              {editButtonLabel}
            </Typography>
          </CustomPressable>
        )
      }
      button={{
        testID: 'otp Submit',
        isLoading: verification.isLoading,
        customStyle: !formState.isValid && styles.unavailable,
        onPress: submit,
      }}
    >
      <View style={styles.heading}>
        <OtpInput
          described={{ validRegex, placeholder, props: omit(props, ['defaultValue']) }}
          value={field.value}
          errorMessage={fieldState.error?.message}
          onChange={field.onChange}
          onComplete={() => void trigger().then((isValid) => isValid && submit())}
          onAutoFill={() => analytics.trigger(EVENT_MAP.APP_OTP_AUTO_READ, who)}
          onListeningFailure={(message) =>
            analytics.trigger(EVENT_MAP.APP_OTP_AUTO_READ_LISTENER_ERROR, {
              ...who,
              message,
              type: 'AUTO_READ_OTP_ERROR',
            })
          }
        />
        {!fieldState.error?.message && (
          <Typography variant="tag-regular" style={styles.quiet}>
            OTP sent via SMS and Whatsapp
          </Typography>
        )}
      </View>
      <ResendOtp
        leadIn={resendOTPLabel ?? ''}
        label={resendOTPButtonLabel ?? ''}
        firstWait={resendTimerValue}
        onResend={resend}
      />
    </AuthStepPage>
  );
}
