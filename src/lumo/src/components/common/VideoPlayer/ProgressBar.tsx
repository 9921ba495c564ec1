/*
 * Draws a bar at the lower edge of the video and fills the part that was played. The filled part
 * is a child whose width is the progress in percent, so 0.25 becomes "25%". Nothing is clamped
 * here: the caller keeps the range.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import { getStyles } from './VideoPlayer.styles';

interface IProgressBarProps {
  /** From 0 to 1. */
  progress: number;
  color: string;
  unfilledColor: string;
}

export function ProgressBar({ progress, color, unfilledColor }: IProgressBarProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View testID="videoProgress" pointerEvents="none" style={[styles.progressBar, { backgroundColor: unfilledColor }]}>
      <View style={[styles.progress, { width: `${progress * 100}%`, backgroundColor: color }]} />
    </View>
  );
}
