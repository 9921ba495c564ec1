/*
 * Draws the small picture buttons that lie over the full-screen video. The sound button is the
 * general button with its picture, label and press taken from the player's context, so it keeps no
 * state of its own.
 */
import type { ReactNode } from 'react';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { SoundOffIcon, SoundOnIcon } from '@/lumo/src/components/common/VideoPlayer/icons';
import { useVideoPlayerContext } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { useTheme } from '@/lumo/src/theme';

interface IIconButtonProps {
  icon?: string;
  /** Drawn when the page that led here names no picture. */
  children: ReactNode;
  label: string;
  onPress: () => void;
}

export function IconButton({ icon, children, label, onPress }: IIconButtonProps) {
  const { SIZE } = useTheme().DLS;
  // One square sizes both the touch target and the picture, so a remote picture of any proportions
  // leaves the layout alone.
  const square = { width: SIZE[3], height: SIZE[3] };
  return (
    <CustomPressable accessibilityLabel={label} hitSlop={SIZE[1]} style={square} onPress={onPress}>
      {icon ? <OptimizedImage source={{ uri: icon }} viewWidth="THIRD" style={square} /> : children}
    </CustomPressable>
  );
}

/**
 * The icon shows the present state while the label names what a press will do: muted gives
 * SoundOffIcon with 'Turn sound on'.
 */
export function MuteUnMuteButton({ muteBtn, volumeBtn }: { muteBtn?: string; volumeBtn?: string }) {
  const [{ isMuted }, { toggleMute }] = useVideoPlayerContext();
  return (
    <IconButton
      icon={isMuted ? muteBtn : volumeBtn}
      label={isMuted ? 'Turn sound on' : 'Turn sound off'}
      onPress={toggleMute}
    >
      {isMuted ? <SoundOffIcon /> : <SoundOnIcon />}
    </IconButton>
  );
}
