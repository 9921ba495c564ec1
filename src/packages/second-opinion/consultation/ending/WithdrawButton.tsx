import IconButton from '@/lumo/src/components/core/IconButton';
import { CloseIcon } from '@/lumo/src/components/core/icons';

export const WithdrawButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton accessibilityLabel="End consultation" onPress={() => onPress()}>
    <CloseIcon size={24} />
  </IconButton>
);
