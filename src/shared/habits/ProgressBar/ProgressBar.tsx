import { type ImageStyle, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { recordOf, textOf } from '@/lumo/src/utils/serverData';

export interface IProgressBarProps {
  id?: string;
  /** The label. It may hold simple markup, as the value may. */
  progress?: string;
  progressValue?: string;
  /** Address of a small picture before the value. */
  progressImage?: string;
  config?: {
    taskProgressStyle?: ViewStyle;
    progressStyles?: TextStyle;
    progressValueStyles?: TextStyle;
    imageStyle?: ImageStyle;
    progressColor?: string;
    valueColor?: string;
  } | null;
  /** Names for the label and the value by which the platform's own tools find them. */
  nativeIds?: { text1?: string; text2?: string } | null;
}

/** A line of a progress report: what was counted, and how far it got. */
export function ProgressBar({ progress, progressValue, progressImage, config, nativeIds }: IProgressBarProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const [label, value] = [textOf(progress), textOf(progressValue)];
  if (!label && !value) return null;
  return (
    <View style={[styles.row, recordOf(config?.taskProgressStyle)]}>
      <View nativeID={textOf(nativeIds?.text1) || undefined} style={styles.label}>
        <Typography
          variant="body-base-regular"
          color={textOf(config?.progressColor)}
          style={recordOf(config?.progressStyles)}
        >
          <RenderHtml>{label}</RenderHtml>
        </Typography>
      </View>
      <View nativeID={textOf(nativeIds?.text2) || undefined} style={styles.value}>
        <OptimizedImage
          source={{ uri: progressImage }}
          viewWidth="SMALL"
          style={[styles.icon, recordOf(config?.imageStyle)]}
        />
        <Typography
          variant="body-base-bold"
          color={textOf(config?.valueColor)}
          style={[styles.valueText, recordOf(config?.progressValueStyles)]}
        >
          <RenderHtml>{value}</RenderHtml>
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[2], marginTop: SIZE[2] },
    label: { flex: 1 },
    value: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    icon: { width: SIZE[2], height: SIZE[2] },
    valueText: { textAlign: 'right' },
  });
