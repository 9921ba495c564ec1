import { ScrollView } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { IAddressStates } from '@/stores/addresses';

import { generateStyles } from './AddressForm.styles';

interface IStateListProps {
  isVisible: boolean;
  states: readonly IAddressStates[];
  onPick: (name: string) => void;
  onClose: () => void;
}

export function StateList({ isVisible, states, onPick, onClose }: IStateListProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <AppModal
      visible={isVisible}
      animationType="none"
      position="center"
      backdropColor={convertHexToRGBA(BLACK, 0.5)}
      onBackButtonPress={onClose}
      onBackdropPress={onClose}
    >
      <ScrollView style={styles.stateList} keyboardShouldPersistTaps="handled">
        {states
          .filter(({ name }) => name)
          .map(({ id, name }, place) => (
            <CustomPressable
              key={id ?? name}
              style={[styles.stateRow, place > 0 && styles.divider]}
              onPress={() => {
                onPick(name);
                onClose();
              }}
            >
              <Typography variant="cta-label-lg">{name}</Typography>
            </CustomPressable>
          ))}
      </ScrollView>
    </AppModal>
  );
}
