/*
 * Shows a bottom sheet with one text field and hands what was typed to the opener's `onVerifyNow`.
 * The text lives in a react-hook-form form owned by this component, not by the sheet, so hiding
 * the sheet keeps it for the next showing as long as the component stays mounted. Nothing here
 * checks the format of the id or hides the sheet after a press: visibility follows `isVisible`
 * alone, and the opener has to change it.
 */
import { noop } from 'es-toolkit';
import { useController, useForm } from 'react-hook-form';
import { StyleSheet, TextInput, View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Section from '@/lumo/src/components/common/Section';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { PayButton } from '@/shared/payments/PayButton';

const TITLE = 'Add existing UPI ID';
const LABEL = 'UPI id is in the format of username@bank or mobilenumber@bank';
const PLACEHOLDER = 'abc123@bank';
const VERIFY_NOW = 'Verify Now';
const CANCEL = 'Cancel';
/**
 * The form's field name. The submit handler destructures the same key, so the two must change
 * together.
 */
const UPI = 'upi';

export interface IAddNewUpiProps {
  isVisible?: boolean;
  title?: string;
  label?: string;
  /**
   * `onClose` runs for the back button, a press on the backdrop and Cancel alike.
   */
  actions?: { onClose?: () => void; onVerifyNow?: (upi: string) => void };
}

/** Asks for a UPI id. Whoever opens it verifies the id, and closes it. */
export function AddNewUpi({ isVisible = false, title = TITLE, label = LABEL, actions }: IAddNewUpiProps) {
  // With no-ops in place of missing callbacks, the handlers below can call them without a check.
  const { onClose = noop, onVerifyNow = noop } = actions ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { TEXT } = useTheme().DLS.COLOR;
  // The empty default keeps the input controlled from its first render.
  const { control, handleSubmit } = useForm({ mode: 'onChange', defaultValues: { [UPI]: '' } });
  // The rule refuses an empty value on submit, as the button's `disabled` does before it. Nothing
  // trims the text, so a lone space passes both.
  const { field } = useController({ control, name: UPI, rules: { required: true } });

  return (
    <BaseBottomSheet visible={isVisible} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <Section title={title} subtext={label} config={{ maxLinesOfSubtext: 2 }}>
        <TextInput
          accessibilityLabel="UPI ID"
          allowFontScaling={false}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
          placeholder={PLACEHOLDER}
          placeholderTextColor={TEXT.SECONDARY_TEXT}
          value={field.value}
          style={styles.input}
          onChangeText={field.onChange}
        />
        <View style={styles.buttons}>
          <CustomPressable style={[styles.half, styles.cancel]} onPress={() => onClose()}>
            <Typography variant="cta-label-sm">{CANCEL}</Typography>
          </CustomPressable>
          <PayButton
            label={VERIFY_NOW}
            disabled={!field.value}
            style={styles.half}
            onPress={() => void handleSubmit(({ upi }) => onVerifyNow(upi))()}
          />
        </View>
      </Section>
    </BaseBottomSheet>
  );
}

function generateStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE, TYPOGRAPHY } }: ITheme) {
  const { fontFamily, fontSize } = TYPOGRAPHY.VARIANTS['subheading-regular'];
  return StyleSheet.create({
    input: {
      height: SIZE[6],
      marginHorizontal: SIZE[2],
      borderBottomWidth: STROKE[2],
      borderColor: COLOR.NEUTRALS.TEXT_FIELD_STROKE,
      fontFamily,
      fontSize,
      color: COLOR.TEXT.PRIMARY_TEXT,
    },
    buttons: { flexDirection: 'row', gap: SIZE[1.5], margin: SIZE[2], marginTop: SIZE[3] },
    half: { flex: 1, paddingHorizontal: SIZE[2] },
    cancel: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: convertHexToRGBA(COLOR.PRIMARY[500], 0.5),
    },
  });
}
