import { View } from 'react-native';

import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ShowList } from '@/shared/habits/ShowList';

import type { IHabitAccordionTasksProgressProps } from './shape';
import { HabitAccordionTasksProgressList } from './ShowMoreTask';
import { generateStyles } from './styles';

const NEVER_FOLDED = 3;

/** A titled group of progress rows. */
export function HabitAccordionTasksProgress(block: IHabitAccordionTasksProgressProps) {
  const { title, image, subText, isAccodion, isCollapsible, list = [], variant = 'tag-regular', config } = block;
  const styles = useThemedStyleSheet(generateStyles);
  if (list.length === 0) return null;
  const shown = isAccodion ? NEVER_FOLDED : list.length;
  return (
    <View style={[isCollapsible && styles.hidden, config?.listContainerStyle]}>
      <View style={[styles.heading, config?.titleContainer]}>
        <Typography variant={variant} numberOfLines={1} style={[styles.title, config?.titleStyles]}>
          {title}
        </Typography>
        <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={[styles.icon, config?.imageStyles]} />
        {!!subText && (
          <Typography variant={variant} style={[styles.subText, config?.subTextStyles]}>
            {subText}
          </Typography>
        )}
      </View>
      <ShowList list={list.slice(0, shown)} config={config} />
      {list.length > shown && <HabitAccordionTasksProgressList list={list.slice(shown)} config={config} />}
    </View>
  );
}
