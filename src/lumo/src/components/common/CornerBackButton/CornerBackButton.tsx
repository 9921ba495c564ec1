import { StyleSheet } from 'react-native';

import CustomPressable from '../CustomPressable';
import { BackIcon } from '../VideoPlayer/icons';

/** The way back from a page that has no top bar. It lies over the page, so it comes after what it covers. */
export function CornerBackButton({ onPress }: { onPress: () => void }) {
  return (
    <CustomPressable accessibilityLabel="Back" hitSlop={10} style={styles.corner} onPress={() => onPress()}>
      <BackIcon />
    </CustomPressable>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', left: 8, top: 16 } });
