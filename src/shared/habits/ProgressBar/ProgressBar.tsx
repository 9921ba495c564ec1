import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { type IProgressBarProps, progressBar } from './shape';

/** A line of a progress report: what was counted, and how far it got. */
export const ProgressBar = behindShape(progressBar, ProgressBarView);

type Props = WidgetProps<typeof progressBar>;

/** The label of a line, before whatever ends it. */
export function ProgressLine({ progress, config, nativeIds, children }: IProgressBarProps & { children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.row, config?.taskProgressStyle]}>
      <View nativeID={nativeIds?.text1} style={styles.label}>
        <Typography variant="body-base-regular" color={config?.progressColor} style={config?.progressStyles}>
          <RenderHtml>{progress}</RenderHtml>
        </Typography>
      </View>
      {children}
    </View>
  );
}

function ProgressBarView({ progress: label, progressValue: value, progressImage, config, nativeIds }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <ProgressLine progress={label} config={config} nativeIds={nativeIds}>
      <View nativeID={nativeIds?.text2} style={styles.value}>
        <OptimizedImage source={{ uri: progressImage }} viewWidth="SMALL" style={[styles.icon, config?.imageStyle]} />
        <Typography
          variant="body-base-bold"
          color={config?.valueColor}
          style={[styles.valueText, config?.progressValueStyles]}
        >
          <RenderHtml>{value}</RenderHtml>
        </Typography>
      </View>
    </ProgressLine>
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
