/*
 * Draws the steps of a treatment straight from the route's params, without a request of its own.
 * The params pass through milestonesParams first, and the page stays empty if no data is left.
 */
import { ScrollView } from 'react-native';

import { useAppActions } from '@/actions';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import type { IScreenProps } from '@/navigation/routeTable';
import { HealthJourney } from '@/shared/home/HealthJourney';

import { filled } from '../../page/pageRequests';
import { pageStyles } from '../../page/pageStyles';
import { useMountEvents } from '../useMountEvents';
import { milestonesParams } from './shape';

/** The steps of the customer's treatment, which come whole with the route. */
export function TreatmentMilestones({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(pageStyles);
  const { SIZE } = useTheme().DLS;
  // Params that don't fit the shape count as empty: no steps and no events.
  const { data, onMountEvents } = milestonesParams(route.params) ?? {};
  const { handleAppAction } = useAppActions();
  // Comes before the check for data, so the events don't depend on there being steps.
  useMountEvents(onMountEvents);
  if (!filled(data)) return null;
  return (
    <ScrollView style={styles.whitePage} contentContainerStyle={{ paddingBottom: SIZE[4] }}>
      <HealthJourney {...data} onAction={(cta) => void handleAppAction(cta)} />
    </ScrollView>
  );
}
