import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { needed, record } from '@/core/shape';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { ICoachCard } from '@/widgets/common/CoachCard';
import { CoachCardRenderItem } from '@/widgets/common/CoachCardCarousel';
import CommonCardCarousel from '@/widgets/common/CommonCardCarousel';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { diagnosisProgression } from './shapes';

const widget = record({ widgetData: needed(diagnosisProgression) });

/** At 270 degrees: the first colour stands at the fill's tip. */
const [RIGHT, LEFT] = [
  { x: 1, y: 0 },
  { x: 0, y: 0 },
];

/** A native gradient needs two colours. */
function gradientOf([first, second, ...rest]: readonly string[] = []): readonly [string, string, ...string[]] {
  return first ? [first, second ?? first, ...rest] : ['#DE545b', '#de545b4d'];
}

function CoachCards({ coachCards = [] }: { coachCards?: readonly ICoachCard[] }) {
  const styles = useThemedStyleSheet(generateStyles);
  if (coachCards.length === 0) return null;
  return (
    <View style={styles.coaches}>
      <CommonCardCarousel data={coachCards} Component={CoachCardRenderItem} />
    </View>
  );
}

/** What was found, how far it has come, and who helps. */
export const DiagnosisProgression = behindShape(widget, DiagnosisProgressionView);

function DiagnosisProgressionView({ widgetData }: WidgetProps<typeof widget>) {
  const { diagnosisDetails: details, progressBar, coachCards } = widgetData;
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.frame}>
      <View style={styles.row}>
        <OptimizedImage source={{ uri: details?.image }} viewWidth="THIRD" style={styles.picture} />
        <View style={styles.texts}>
          <Typography variant="tag-regular" style={styles.secondary}>
            {details?.title}
          </Typography>
          <Typography variant="heading-sm-bold">{details?.diagnosisLabel}</Typography>
          <Typography variant="tag-regular" style={styles.secondary}>
            {details?.diagnosisCaption}
          </Typography>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.track}>
          <LinearGradient
            colors={gradientOf(progressBar?.colors)}
            start={RIGHT}
            end={LEFT}
            style={[styles.fill, { width: `${progressBar?.progressFillPercentage ?? 0}%` }]}
          />
        </View>
        <Typography variant="tag-bold">{progressBar?.progressLabel}</Typography>
      </View>
      <CoachCards coachCards={coachCards} />
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    frame: {
      gap: SIZE[2],
      paddingBottom: SIZE[2],
      borderWidth: STROKE[2],
      borderTopWidth: 0,
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderBottomLeftRadius: BORDER_RADIUS[2],
      borderBottomRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: SIZE[1.5], paddingHorizontal: SIZE[2] },
    picture: { width: SIZE[10], height: SIZE[10], borderRadius: BORDER_RADIUS[1] },
    texts: { flex: 1 },
    secondary: { color: COLOR.TEXT.SECONDARY_TEXT },
    track: { flex: 1, height: SIZE[1], borderRadius: BORDER_RADIUS[1], backgroundColor: COLOR.DIVIDERS.LIGHT },
    fill: { height: SIZE[1], borderRadius: BORDER_RADIUS[1] },
    // The carousel is as wide as the window, so it reaches over the frame's sides.
    coaches: { marginHorizontal: -STROKE[2] },
  });
