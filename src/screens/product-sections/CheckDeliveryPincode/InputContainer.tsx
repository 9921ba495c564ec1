/*
 * Takes a pincode, checks it on each render and hands it to onClick once it is filled in and
 * valid. Three ways lead to submit: the keyboard's own submit key, the field losing focus, and the
 * button. They can overlap for one press, so the receiver has to bear the same pincode twice.
 */
import { useRef, useState } from 'react';
import { Keyboard, LayoutAnimation, StyleSheet, type TextInputInstance, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import { enterAddressDetailsValidation } from '@/lumo/src/utils/addressValidation';

export interface IInputContainerProps {
  ctaButtonText?: string;
  placeholder?: string;
  /** One press can end the editing and submit, and so call it twice. */
  actions?: { onClick?: (pincode: string) => void };
}

const { PINCODE_KEY, PINCODE_LIMIT } = ADDRESS_FORM_CONSTANTS;
const LABEL = 'Enter pin code';

/**
 * Applies to the next layout change, here the one that follows a change of focus.
 */
const transitionAnimation = () => LayoutAnimation.configureNext({ duration: 800 });

/** The field for a pincode, with its button. */
export function InputContainer({
  ctaButtonText = 'Submit',
  placeholder = 'Type here...',
  actions,
}: IInputContainerProps) {
  const field = useRef<TextInputInstance>(null);
  // Digits only, since onChangeText strips the rest: '560-03' is stored as '56003'.
  const [pincode, setPincode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  // An empty field counts as valid.
  const [, isValid] = enterAddressDetailsValidation({ type: PINCODE_KEY, value: pincode });
  const styles = useThemedStyleSheet(generateStyles, { isError: !isValid });
  // The label and the placeholder take turns: once the label shows, the placeholder is emptied.
  const showsLabel = isFocused || pincode !== '';

  // Emptiness needs its own test because an empty field passes as valid. Dismissing the keyboard
  // can take the focus from the field, which brings changeFocus back here with the same pincode.
  function submit(): void {
    if (!pincode || !isValid) return;
    Keyboard.dismiss();
    actions?.onClick?.(pincode);
  }

  // Runs for both focus and blur. On a blur an empty or invalid pincode stops in submit, so
  // leaving the field half filled sends nothing.
  function changeFocus(hasFocus: boolean): void {
    setIsFocused(hasFocus);
    transitionAnimation();
    // A browser's field reports no end of editing.
    if (!hasFocus) submit();
  }

  // A press beside the field ends the editing only when the pincode is started but too short. An
  // empty or full field keeps its focus.
  function leaveIfIncomplete(): void {
    if (pincode && pincode.length < PINCODE_LIMIT) field.current?.blur();
  }

  // The pressable that fills the background comes first, so the field and button are drawn above
  // it and get their own presses. With an empty field the button moves the focus there instead of
  // submitting, and with an invalid pincode it is disabled.
  return (
    <View style={styles.entry}>
      {/* Beside the field and not around it, since a browser passes the field's own clicks on. */}
      <CustomPressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={leaveIfIncomplete} />
      <View>
        <ThemedTextInput
          ref={field}
          accessibilityLabel={LABEL}
          aria-invalid={!isValid}
          value={pincode}
          onChangeText={(text) => setPincode(text.replace(/\D/g, ''))}
          maxLength={PINCODE_LIMIT}
          keyboardType="numeric"
          inputMode="tel"
          placeholder={showsLabel ? '' : placeholder}
          onFocus={() => changeFocus(true)}
          onBlur={() => changeFocus(false)}
          onSubmitEditing={submit}
          style={styles.field}
        />
        {showsLabel && (
          <Typography aria-hidden variant="x-small" style={styles.label}>
            {LABEL}
          </Typography>
        )}
        <CustomPressable
          disabled={!isValid}
          style={styles.button}
          onPress={() => (pincode ? submit() : field.current?.focus())}
        >
          <Typography variant="cta-label-sm" style={styles.buttonLabel}>
            {ctaButtonText}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}

/**
 * The button lies over the field's right end, and the wide paddingRight keeps typed digits from
 * running under it. The label is raised by 7 to sit on the top border, where its white background
 * hides the line behind the text; the entry's paddingTop leaves room for that.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, { isError }: { isError: boolean }) =>
  StyleSheet.create({
    entry: { paddingTop: SIZE[2] },
    field: {
      minHeight: SIZE[6],
      paddingLeft: SIZE[2],
      paddingRight: SIZE[12],
      borderColor: isError ? COLOR.ERROR[500] : COLOR.NEUTRALS.TEXT_FIELD_STROKE,
    },
    label: {
      position: 'absolute',
      top: -7,
      left: SIZE[2],
      paddingHorizontal: SIZE[0.5],
      backgroundColor: COLOR.NEUTRALS.WHITE,
      color: isError ? COLOR.ERROR[500] : COLOR.TEXT.SECONDARY_TEXT,
    },
    button: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      opacity: isError ? 0.5 : 1,
    },
    buttonLabel: { color: COLOR.PRIMARY[500] },
  });
