import { View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { WidgetTree } from '@/widgets/runtime';

import { pageStyles } from '../../page/pageStyles';
import { TaskSheet } from '../../page/TaskSheet';
import { Confetti } from './Confetti';
import { lockerParams } from './lockerRecord';
import { useLocker } from './useLocker';

/** What the customer has earned with their habits, and the day's log. */
export function Locker({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(pageStyles);
  const [state, actions] = useLocker({ data: lockerParams(route.params)?.data });

  if (state.isLoading) return <HabitInternalAppShell />;
  if (state.isError) {
    const { errorState } = state;
    // Its own words may tell of something that another try won't change.
    const onRetry = errorState ? undefined : actions.tryAgain;
    return <ErrorComponent showBackButton={false} errorState={errorState} onRetry={onRetry} />;
  }
  return (
    <View style={styles.whitePage}>
      <AskedAt value={state.askedAt}>
        <WidgetTree
          pageData={state.pageData}
          additionalActions={actions}
          context={state.context}
          refreshing={state.refreshing}
          onRefresh={actions.swipeRefreshPageData}
        />
      </AskedAt>
      <TaskSheet context={state.context} actions={actions} />
      {state.showConfetti && <Confetti {...state.confetti} />}
    </View>
  );
}
