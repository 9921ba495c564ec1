import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardFrame, CardText } from './pieces';
import { daysCard } from './shapes';

function TreatmentDaysView(card: WidgetProps<typeof daysCard>) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <CardFrame containerStyles={card.containerStyles}>
      <View style={styles.row}>
        <OptimizedImage source={{ uri: card.icon }} viewWidth="HALF" style={styles.icon} />
        <View style={styles.column}>
          <CardText variant="body-base-bold" testID="treatmentComplaianceDaysTitle">
            {card.heading}
          </CardText>
          <CardText variant="tag-regular">{card.text}</CardText>
          <View style={styles.segments}>
            {range(1, card.noOfMilestones + 1).map((day) => (
              <View key={day} testID="segment" style={[styles.segment, day <= card.completed && styles.filled]} />
            ))}
          </View>
        </View>
      </View>
    </CardFrame>
  );
}

/** How many days of a stretch the customer has behind them. */
export const TreatmentDays = behindShape(daysCard, TreatmentDaysView);

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: SIZE[1.5] },
    icon: { width: SIZE[3], height: SIZE[3] },
    column: { flex: 1, gap: SIZE[0.5] },
    segments: { flexDirection: 'row', gap: SIZE[1], marginTop: SIZE[1], overflow: 'hidden' },
    segment: { flex: 1, height: SIZE[0.5], borderRadius: SIZE[0.25], backgroundColor: COLOR.DIVIDERS.LIGHT },
    filled: { backgroundColor: COLOR.PRIMARY[500] },
  });
