import { View } from 'react-native';

import { imageUrl } from '@/config/origins';
import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles, type IButtonColors } from './AreYouSureBottomSheet.styles';

const RED_CROSS = imageUrl('close-red');

export interface IAreYouSureBottomSheetProps {
  isVisible?: boolean;
  title?: string;
  subTitle?: string;
  acceptLabel?: string;
  /** Gets a tenth of the row: a question with two buttons is `AskForConfirmation`, in a `BaseBottomSheet`. */
  cancelLabel?: string;
  closeIcon?: string;
  isCloseIconVisible?: boolean;
  config?: IButtonColors;
  actions?: { acceptAction?: () => void; cancelAction?: () => void; onClose?: () => void };
}

/** Asks before something is deleted: an address, unless it is given other words. Its opener closes it. */
export function AreYouSureBottomSheet({
  isVisible = false,
  title = 'Delete address',
  subTitle = 'Are you sure you want to delete this address?',
  acceptLabel = 'Delete',
  cancelLabel,
  closeIcon = RED_CROSS,
  isCloseIconVisible = false,
  config = {},
  actions = {},
}: IAreYouSureBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles, config);
  return (
    <BaseBottomSheet
      visible={isVisible}
      crossIcon={isCloseIconVisible ? closeIcon : undefined}
      onBackButtonPress={actions.onClose}
      onBackdropPress={actions.onClose}
    >
      <View style={styles.question}>
        <Typography role="heading" variant="heading-md-bold">
          {title}
        </Typography>
        <Typography variant="body-base-regular">{subTitle}</Typography>
      </View>
      <View style={styles.buttons}>
        {!!cancelLabel && (
          <CustomPressable style={[styles.button, styles.cancel]} onPress={() => actions.cancelAction?.()}>
            <Typography variant="cta-label-lg" style={styles.cancelLabel}>
              {cancelLabel}
            </Typography>
          </CustomPressable>
        )}
        <CustomPressable
          testID="deleteAddressCta"
          accessibilityLabel="deleteAddressCta"
          style={[styles.button, styles.accept]}
          onPress={() => actions.acceptAction?.()}
        >
          <Typography variant="cta-label-lg" style={styles.acceptLabel}>
            {acceptLabel}
          </Typography>
        </CustomPressable>
      </View>
    </BaseBottomSheet>
  );
}

AreYouSureBottomSheet.actions = ['cancelAction', 'acceptAction'] as const;
