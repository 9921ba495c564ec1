import { View } from 'react-native';

import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { GenericAppointmentBottomSheet } from '@/shared/appointments/GenericAppointmentBottomSheet';
import { WidgetTree } from '@/widgets/runtime';

import type { IHabitTabPageProps } from '../home/tabPage';
import { pageStyles } from '../page/pageStyles';
import { TaskSheet } from '../page/TaskSheet';
import { useDailyTasks } from './useDailyTasks';

/** The tab with the day's tasks, boosts, rewards and appointments. */
export function DailyTasks(props: IHabitTabPageProps) {
  const styles = useThemedStyleSheet(pageStyles);
  const [{ pageData, refreshing, context, booking }, actions] = useDailyTasks(props);

  /** Asked only about a touch that nothing inside has taken. It leaves it alone, so the page still scrolls. */
  function closeMenus(): boolean {
    actions.handleOnScreenTouch();
    return false;
  }

  if (!pageData?.length) return <ErrorComponent showBackButton={false} onRetry={actions.swipeRefreshHabitHome} />;
  return (
    <View style={styles.tasksPage}>
      <View style={styles.fill} onStartShouldSetResponder={closeMenus}>
        <WidgetTree
          pageData={pageData}
          additionalActions={actions}
          context={context}
          refreshing={refreshing}
          onRefresh={actions.swipeRefreshHabitHome}
        />
      </View>
      <TaskSheet context={context} actions={actions} />
      {booking.state.isBottomSheetVisible && <GenericAppointmentBottomSheet {...booking} />}
    </View>
  );
}

DailyTasks.actions = ['getHabitHomePageData'];
