import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useVideoPlayerContext } from '@/lumo/src/components/common/VideoPlayer/VideoPlayerProvider';
import { useTheme } from '@/lumo/src/theme';

export function IconButton({ icon, label, onPress }: { icon?: string; label: string; onPress: () => void }) {
  const { SIZE } = useTheme().DLS;
  const square = { width: SIZE[3], height: SIZE[3] };
  return (
    <CustomPressable accessibilityLabel={label} hitSlop={SIZE[1]} style={square} onPress={onPress}>
      <OptimizedImage source={{ uri: icon }} viewWidth="THIRD" style={square} />
    </CustomPressable>
  );
}

export function MuteUnMuteButton({ muteBtn, volumeBtn }: { muteBtn?: string; volumeBtn?: string }) {
  const [{ isMuted }, { toggleMute }] = useVideoPlayerContext();
  return (
    <IconButton
      icon={isMuted ? muteBtn : volumeBtn}
      label={isMuted ? 'Turn sound on' : 'Turn sound off'}
      onPress={toggleMute}
    />
  );
}
