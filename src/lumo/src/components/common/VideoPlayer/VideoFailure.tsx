/*
 * Tells the user that a video failed and offers to try again. It keeps no state: a press goes
 * straight to `onRetry`, and the parent decides when the message comes and goes. The alert role
 * and the live region have screen readers announce it.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '../../../theme';
import Button from '../Button';
import Typography from '../Typography';

/** Lies over the video and its other buttons, which can do nothing. */
export function VideoFailure({ onRetry }: { onRetry: () => void }) {
  const { COLOR, SIZE } = useTheme().DLS;
  return (
    <View
      role="alert"
      aria-live="polite"
      style={[styles.place, { gap: SIZE[1], backgroundColor: COLOR.NEUTRALS.BLACK }]}
    >
      <Typography variant="body-base-regular" color={COLOR.NEUTRALS.WHITE}>
        This video didn’t load
      </Typography>
      <Button size="md" onPress={onRetry}>
        Try again
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
