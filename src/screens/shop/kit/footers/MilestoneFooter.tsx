import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import CircularProgressBar from '@/lumo/src/components/common/CircularProgressBar';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import type { IFooterProps } from '../footerProps';
import { useMilestoneFooter } from './useMilestoneFooter';

const SHADOW = ['transparent', 'rgba(0, 0, 0, 0.1)'] as const;

/** How far the kit has come, and what is still to be earned. */
export function MilestoneFooter({
  completedPercentage = 0,
  tierCompleteText,
  progressBarProps,
  progressBarIcon,
}: Partial<IFooterProps>) {
  const { progressBarHeight, radius, room, handleLayout } = useMilestoneFooter();
  const styles = useThemedStyleSheet(generateStyles, room);
  const { WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  return (
    <View>
      <LinearGradient colors={SHADOW} style={styles.shadow} />
      <View style={styles.body} onLayout={handleLayout} testID="milestoneFooter">
        {progressBarHeight > 0 && (
          <View style={styles.holder}>
            <CircularProgressBar
              value={completedPercentage}
              radius={radius}
              activeStrokeWidth={6}
              inActiveStrokeWidth={6}
              inActiveStrokeColor={WHITE}
              inActiveStrokeOpacity={1}
              {...progressBarProps}
            >
              <OptimizedImage source={{ uri: progressBarIcon }} viewWidth="SMALL" style={styles.icon} />
            </CircularProgressBar>
          </View>
        )}
        <Typography variant="tag-regular" style={styles.text}>
          <RenderHtml>{tierCompleteText}</RenderHtml>
        </Typography>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme, room: number) =>
  StyleSheet.create({
    shadow: { position: 'absolute', top: -8, left: 0, right: 0, height: 10, pointerEvents: 'none' },
    body: {
      justifyContent: 'center',
      minHeight: SIZE[5],
      paddingVertical: SIZE[0.5],
      // Kept while the ring is away, or a text that only just fits would make it come and go for ever.
      paddingLeft: SIZE[2] + (room || SIZE[7]),
      backgroundColor: COLOR.SECONDARY[200],
    },
    holder: {
      position: 'absolute',
      left: SIZE[1],
      bottom: 0,
      width: room,
      height: room,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 40,
      backgroundColor: COLOR.SECONDARY[200],
    },
    icon: { width: 20, height: 20 },
    text: { maxWidth: '90%' },
  });
