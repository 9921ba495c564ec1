import { View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { behindShape, type WidgetProps } from '@/widgets/runtime';

import { HabitAccordionTasksProgress } from './HabitAccordionTasksProgress';
import { progressCard } from './shape';
import { generateStyles } from './styles';

/** A card of progress blocks. It decides for all of them whether they fold. */
export const HabitAccordionTasksList = behindShape(progressCard, HabitAccordionTasksListView);

function HabitAccordionTasksListView({ progressRecord = [], isAccodion }: WidgetProps<typeof progressCard>) {
  const styles = useThemedStyleSheet(generateStyles);
  if (progressRecord.length === 0) return null;
  return (
    <View style={styles.card}>
      {progressRecord.map((block, place) => (
        <HabitAccordionTasksProgress key={place} {...block} isAccodion={isAccodion} />
      ))}
    </View>
  );
}
