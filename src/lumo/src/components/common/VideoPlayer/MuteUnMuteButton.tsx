/*
 * Shows the button in the upper corner of the video that turns its sound on and off. State and
 * action come from the player's context, so it needs a provider around it. The icon shows how the
 * sound is now, the label says what a press will do.
 */
import { useThemedStyleSheet } from '../../../hooks';
import CustomPressable from '../CustomPressable';
import { SoundOffIcon, SoundOnIcon } from './icons';
import { getStyles } from './VideoPlayer.styles';
import { useVideoPlayerContext } from './VideoPlayerProvider';

export function MuteUnMuteButton() {
  const styles = useThemedStyleSheet(getStyles);
  const [{ isMuted }, { toggleMute }] = useVideoPlayerContext();
  return (
    <CustomPressable
      accessibilityLabel={isMuted ? 'Turn sound on' : 'Turn sound off'}
      style={styles.muteBtnStyle}
      onPress={toggleMute}
    >
      {isMuted ? <SoundOffIcon /> : <SoundOnIcon />}
    </CustomPressable>
  );
}
