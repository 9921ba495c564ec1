import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import RadioButton from '@/lumo/src/components/base/RadioButton';
import ThemedTextInput from '@/lumo/src/components/common/ThemedTextInput';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

import type { ICancellationReasons } from '../orderShapes';
import { ButtonRow, CancelButton } from './CancelButton';
import { CancelSheet, type ICancelSheetProps } from './CancelSheet';
import type { CancellationReasonChoice } from './useCancelOrder';

const CONSTANTS = {
  COMMENTS_PLACEHOLDER_TEXT: 'Reason for cancellation',
  OTHER: 'Other',
  TEST_ID_CONFIRM_CANCELLATION: 'confirmCancellation',
  COMMENTS: 'Comments',
};

interface ICancellationReasonBSProps extends Pick<ICancelSheetProps, 'visible' | 'isCancelling'> {
  cancellationReasonModalData: ICancellationReasons;
  onClose?: () => void;
  onOpenCancelOrder?: (choice: CancellationReasonChoice) => void;
}

const NOTHING_CHOSEN = { reason: '', typed: '' };

/** Asks why. "Other" needs words of the customer's own. */
export function CancellationReasonBS({
  cancellationReasonModalData: { title, reasons, ctaText },
  onClose,
  onOpenCancelOrder,
  ...sheet
}: ICancellationReasonBSProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const [{ reason, typed }, setSelection] = useState(NOTHING_CHOSEN);
  const showComments = reason === CONSTANTS.OTHER;
  const comment = typed.trim();

  function choose(chosen: string): void {
    if (chosen !== reason) setSelection({ reason: chosen, typed: '' });
  }

  function confirm(): void {
    onOpenCancelOrder?.({ reason, comment });
    setSelection(NOTHING_CHOSEN);
  }

  return (
    <CancelSheet {...sheet} title={title} onBackButtonPress={onClose} onBackdropPress={onClose}>
      <View style={!showComments && styles.roomForComments}>
        <RadioButton.Group value={reason} onValueChange={choose}>
          {reasons.map((offered) => (
            <RadioButton.Item
              key={offered}
              value={offered}
              color={PRIMARY[500]}
              uncheckedColor={convertHexToRGBA(NEUTRALS.BLACK, 0.3)}
              isLast
            >
              <Typography variant="body-base-light" color={TEXT.SECONDARY_TEXT}>
                {offered}
              </Typography>
            </RadioButton.Item>
          ))}
        </RadioButton.Group>
      </View>
      {showComments && (
        <View>
          <Typography variant="tag-regular" color={NEUTRALS.BLACK}>
            {CONSTANTS.COMMENTS}
            <Typography variant="tag-regular" color={ERROR[500]}>
              *
            </Typography>
          </Typography>
          <ThemedTextInput
            accessibilityLabel={CONSTANTS.COMMENTS}
            placeholder={CONSTANTS.COMMENTS_PLACEHOLDER_TEXT}
            placeholderTextColor={convertHexToRGBA(TEXT.PRIMARY_TEXT, 0.1)}
            value={typed}
            style={styles.comment}
            onChangeText={(text) => setSelection({ reason, typed: text })}
          />
        </View>
      )}
      <ButtonRow>
        <CancelButton
          testID={CONSTANTS.TEST_ID_CONFIRM_CANCELLATION}
          label={ctaText}
          disabled={showComments ? !comment : !reason}
          onClick={confirm}
        />
      </ButtonRow>
    </CancelSheet>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    roomForComments: { marginBottom: SIZE[8] },
    comment: {
      paddingHorizontal: 0,
      borderWidth: 0,
      borderBottomWidth: 1,
      borderRadius: 0,
      borderColor: convertHexToRGBA(COLOR.TEXT.SECONDARY_TEXT, 0.2),
      backgroundColor: 'transparent',
      color: COLOR.NEUTRALS.BLACK,
    },
  });
