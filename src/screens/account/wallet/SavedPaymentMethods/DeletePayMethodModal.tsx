import { View } from 'react-native';

import BaseBottomSheet from '@/lumo/src/components/common/BaseBottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { generateStyles } from './SavedPaymentMethods.styles';
import type { IDeleteModalData } from './shape';

interface IDeletePayMethodModalProps {
  state: IDeleteModalData & { isVisible: boolean };
  actions: { onCancel: () => void; onDelete: () => void };
}

export function DeletePayMethodModal({ state, actions: { onCancel, onDelete } }: IDeletePayMethodModalProps) {
  const { title, description = [], buttons = [], isVisible } = state;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <BaseBottomSheet
      visible={isVisible}
      backgroundColor={styles.sheet.backgroundColor}
      onBackButtonPress={onCancel}
      onBackdropPress={onCancel}
    >
      <View style={styles.sheet}>
        <View style={styles.question}>
          <Typography role="heading" variant="heading-sm-regular">
            {title}
          </Typography>
          {description.map((line) => (
            <Typography key={line} variant="body-base-light" style={styles.secondary}>
              {line}
            </Typography>
          ))}
        </View>
        {buttons.map(({ type, text, textColor, backgroundColor, borderColor }) => (
          <CustomPressable
            key={text}
            style={[styles.button, type !== 'DELETE' && styles.framed, { backgroundColor, borderColor }]}
            onPress={() => (type === 'DELETE' ? onDelete() : onCancel())}
          >
            <Typography variant="body-base-bold" color={textColor} style={styles.centred}>
              {text}
            </Typography>
          </CustomPressable>
        ))}
      </View>
    </BaseBottomSheet>
  );
}
