/*
 * Shows the button that plays or pauses the video. State and action come from the player's
 * context, so it needs a provider around it. Icon and label both tell what a press will do.
 */
import CustomPressable from '../CustomPressable';
import { PauseIcon, PlayIcon } from './icons';
import { useVideoPlayerContext } from './VideoPlayerProvider';

export function PlayButton() {
  const [{ isPaused }, { togglePlayVideo }] = useVideoPlayerContext();
  return (
    <CustomPressable accessibilityLabel={isPaused ? 'Play video' : 'Pause video'} onPress={togglePlayVideo}>
      {isPaused ? <PlayIcon /> : <PauseIcon />}
    </CustomPressable>
  );
}
