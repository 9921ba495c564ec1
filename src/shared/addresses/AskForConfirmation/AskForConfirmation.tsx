import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles, type IButtonColors } from './AskForConfirmation.styles';

export interface IAreYouSureBottomSheetProps {
  title?: string;
  /** Shown only under a title. */
  subTitle?: string;
  acceptLabel?: string;
  /** Without one there is no cancel button. */
  cancelLabel?: string;
  /** Whether the accept button takes presses. */
  isEnable?: boolean;
  config?: IButtonColors;
  actions?: { acceptAction?: () => void; cancelAction?: () => void };
}

/** A question with its two answers, or the two buttons alone under a form. */
export function AskForConfirmation({
  title,
  subTitle,
  acceptLabel,
  cancelLabel,
  isEnable = false,
  config = {},
  actions = {},
}: IAreYouSureBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles, config);
  return (
    <View>
      {!!title && (
        <View style={styles.question}>
          <Typography role="heading" variant="heading-sm-bold">
            {title}
          </Typography>
          {!!subTitle && <Typography variant="body-base-light">{subTitle}</Typography>}
        </View>
      )}
      <View style={styles.buttons}>
        {!!cancelLabel && (
          <CustomPressable
            testID={cancelLabel}
            style={[styles.button, styles.cancel]}
            onPress={() => actions.cancelAction?.()}
          >
            <Typography variant="cta-label-lg" style={styles.cancelLabel}>
              {cancelLabel}
            </Typography>
          </CustomPressable>
        )}
        <CustomPressable
          testID={acceptLabel}
          disabled={!isEnable}
          style={[styles.button, styles.accept]}
          onPress={() => actions.acceptAction?.()}
        >
          <Typography variant="cta-label-lg" style={styles.acceptLabel}>
            {acceptLabel}
          </Typography>
        </CustomPressable>
      </View>
    </View>
  );
}

AskForConfirmation.actions = ['cancelAction', 'acceptAction'] as const;
