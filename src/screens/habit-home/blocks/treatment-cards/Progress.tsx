import { StyleSheet, View } from 'react-native';

import { DashedLineHorizontal } from '@/lumo/src/components/common/DashedLineHorizontal';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import ProgressAnimation from '@/lumo/src/components/common/ProgressAnimation';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { AnimationPlayer } from '@/platform/animation';

import { CardText } from './pieces';
import type { MilestoneStrip } from './shapes';

/** The stretch from the last milestone to the next. */
export function Progress({
  doesPreviousMilestonesExist = false,
  doesMoreMilestonesExist = true,
  checkedIcon,
  startMilestone,
  endMilestone,
  isCompleted = false,
  lottieUrl,
  progressBar,
}: MilestoneStrip) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const dashes = (testID: string) => (
    <View testID={testID}>
      <DashedLineHorizontal width={SIZE[4]} stroke={COLOR.TEXT.DISABLED_TEXT} />
    </View>
  );
  return (
    <View style={styles.strip}>
      <View style={styles.row}>
        {doesPreviousMilestonesExist && dashes('earlier-milestones')}
        <OptimizedImage source={{ uri: checkedIcon }} viewWidth="HALF" style={styles.mark} />
        <View style={styles.bar}>
          <ProgressAnimation
            {...progressBar}
            iconPositionOffset={4}
            config={{ backOfBar: styles.backOfBar, frontOfBar: styles.frontOfBar }}
          />
        </View>
        {isCompleted && lottieUrl ? (
          <View testID="milestone-reached" style={styles.mark}>
            <AnimationPlayer source={{ uri: lottieUrl }} autoPlay loop resizeMode="contain" style={styles.animation} />
          </View>
        ) : (
          <View style={[styles.ring, isCompleted && styles.reached]} />
        )}
        {doesMoreMilestonesExist && dashes('later-milestones')}
      </View>
      <View style={styles.labels}>
        <CardText
          variant="tag-regular"
          color={COLOR.SUCCESS[500]}
          style={[styles.label, doesPreviousMilestonesExist && styles.indented]}
        >
          {startMilestone}
        </CardText>
        <CardText
          variant="tag-regular"
          color={isCompleted ? COLOR.SUCCESS[500] : COLOR.TEXT.PRIMARY_TEXT}
          style={styles.label}
        >
          {endMilestone}
        </CardText>
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    // With the card's gap, room for the marker that rides above the bar.
    strip: { gap: SIZE[1], marginTop: SIZE[3.5] },
    row: { flexDirection: 'row', alignItems: 'center' },
    bar: { flex: 1 },
    backOfBar: { height: SIZE[0.25], backgroundColor: COLOR.TEXT.DISABLED_TEXT },
    frontOfBar: { height: SIZE[0.5], borderRadius: 0 },
    mark: { alignItems: 'center', justifyContent: 'center', width: SIZE[3], height: SIZE[3] },
    animation: { position: 'absolute', width: SIZE[6.5], height: SIZE[6.5] },
    ring: {
      width: SIZE[2],
      height: SIZE[2],
      borderRadius: SIZE[1],
      borderWidth: SIZE[0.25],
      borderColor: COLOR.TEXT.DISABLED_TEXT,
    },
    reached: { borderColor: COLOR.SUCCESS[500], backgroundColor: COLOR.SUCCESS[500] },
    labels: { flexDirection: 'row', justifyContent: 'space-between', gap: SIZE[2] },
    label: { flexShrink: 1 },
    indented: { marginStart: SIZE[1] },
  });
