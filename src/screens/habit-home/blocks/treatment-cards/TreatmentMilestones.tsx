/*
 * Draws a pressable card that shows a progress strip beneath a row of picture, texts and icon. The
 * shape types the props, CardFrame supplies the heading and the press area, and the `milestones`
 * record is spread straight into Progress. A press leaves through `onContainerClick`, carrying the
 * card's own `containerActions`; without a handler it does nothing.
 */
import { View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { CardFrame, cardStyles, CardText, type ICardActions, TopRow } from './pieces';
import { Progress } from './Progress';
import { milestonesCard } from './shapes';

function TreatmentMilestonesView(card: WidgetProps<typeof milestonesCard, ICardActions>) {
  const styles = useThemedStyleSheet(cardStyles);
  return (
    <CardFrame
      widgetHeading={card.widgetHeading}
      containerStyles={card.containerStyles}
      onCardPress={() => card.actions.onContainerClick?.(card.containerActions)}
    >
      {card.pillText && (
        <View style={styles.pill}>
          <CardText variant="x-small">{card.pillText}</CardText>
        </View>
      )}
      <TopRow image={card.image} icon={card.icon} iconWidth="HALF">
        <CardText variant="body-base-bold">{card.heading}</CardText>
        <CardText variant="tag-regular">{card.text}</CardText>
      </TopRow>
      <Progress {...card.milestones} />
    </CardFrame>
  );
}
// Attached before the view goes into behindShape, so the wrapper can find it from the start. The
// name is the key of ICardActions that the press handler calls.
TreatmentMilestonesView.actions = ['onContainerClick'];

/** Where the customer stands between two milestones. */
export const TreatmentMilestones = behindShape(milestonesCard, TreatmentMilestonesView);
