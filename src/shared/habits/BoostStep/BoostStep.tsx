import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Shaped } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import type { boostStep } from './shape';

interface IBoostStepProps extends Shaped<typeof boostStep> {
  /** Without `line`, none leads on. */
  colors: { ring: string; title: string; description?: string; line?: string };
  /** Whether an animation starts over. */
  loops: boolean;
  /** Its button. */
  children?: ReactNode;
}

/** A task on the timeline of a boost. */
export function BoostStep({
  status,
  title,
  description,
  completedIcon,
  image,
  colors,
  loops,
  children,
}: IBoostStepProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        {status === 'completed' ? (
          <OptimizedImage source={{ uri: completedIcon }} viewWidth="SMALL" alt="Completed" style={styles.mark} />
        ) : (
          <View style={[styles.ring, { borderColor: colors.ring }]} />
        )}
        {!!colors.line && <View testID="timeline" style={[styles.line, { backgroundColor: colors.line }]} />}
      </View>
      <View style={[styles.middle, !!colors.line && styles.leadsOn]}>
        <Typography variant="body-base-bold" color={colors.title}>
          <RenderHtml>{title}</RenderHtml>
        </Typography>
        <Typography variant="tag-regular" color={colors.description}>
          <RenderHtml>{description}</RenderHtml>
        </Typography>
        {children}
      </View>
      {image?.isLottieUrlEnable ? (
        !!image.lottieUrl && (
          <AnimationPlayer source={{ uri: image.lottieUrl }} autoPlay loop={loops} speed={1} style={styles.picture} />
        )
      ) : (
        <OptimizedImage source={{ uri: image?.imageUrl }} viewWidth="FULL" style={styles.picture} />
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1.5] },
    rail: { alignItems: 'center', width: SIZE[4], gap: SIZE[0.5], paddingBottom: SIZE[0.5] },
    mark: { width: SIZE[2.5], height: SIZE[2.5] },
    ring: { width: SIZE[2], height: SIZE[2], marginTop: SIZE[0.25], borderWidth: STROKE[3], borderRadius: SIZE[1] },
    line: { flex: 1, width: STROKE[3] },
    middle: { flex: 1, alignItems: 'flex-start', gap: SIZE[0.25] },
    leadsOn: { paddingBottom: SIZE[3] },
    picture: { width: SIZE[9], height: SIZE[9], borderRadius: BORDER_RADIUS[1] },
  });
