import { View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import Button from '@/lumo/src/components/core/Button';
import { useTheme } from '@/lumo/src/theme';

interface INothingHereProps {
  label: string;
  onPress: () => void;
  /** What has kept the list from loading. */
  message?: string;
}

/** In the place of an empty list, with the way to fill it. */
export function NothingHere({ label, onPress, message }: INothingHereProps) {
  const { SIZE } = useTheme().DLS;
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2], padding: SIZE[2] }}>
      <Typography variant="subheading-light">Nothing here...</Typography>
      <View>
        <Button label={label} onPress={() => onPress()} />
      </View>
      {!!message && <Typography variant="body-base-regular">{message}</Typography>}
    </View>
  );
}
