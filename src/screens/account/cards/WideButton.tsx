import { StyleSheet, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import { useTheme } from '@/lumo/src/theme';

interface IWideButtonProps {
  label: string;
  color: string;
  /** For a card whose own colour may be close to the button's. */
  outline?: string;
  onPress: () => void;
}

/** The button at the foot of a card or a sheet. */
export function WideButton({ label, color, outline = color, onPress }: IWideButtonProps) {
  const { STROKE } = useTheme().DLS;
  return (
    <View style={styles.row}>
      <Button
        fullWidth
        textVariant="cta-label-lg"
        style={{ backgroundColor: color, borderColor: outline, borderWidth: STROKE[2] }}
        onPress={() => onPress()}
      >
        {label}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'stretch' } });
