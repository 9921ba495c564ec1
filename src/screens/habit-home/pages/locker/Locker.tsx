/*
 * Draws the locker from the state and actions of `useLocker`: a skeleton, an error, or the widgets
 * with sheet and confetti. Widgets and task sheet receive the same context and actions, which is
 * how a widget can fill and open a sheet that lies outside its tree.
 */
import { View } from 'react-native';

import { AskedAt } from '@/core/answers';
import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';
import LockerAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import { WaitingPage } from '@/lumo/src/components/common/WaitingPage';
import { useShortWait, useThemedStyleSheet } from '@/lumo/src/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { WidgetTree } from '@/widgets/runtime';

import { pageStyles } from '../../page/pageStyles';
import { TaskSheet } from '../../page/TaskSheet';
import { Confetti } from './Confetti';
import { lockerParams } from './lockerRecord';
import { useLocker } from './useLocker';

export { LockerAppShell };

/** What the customer has earned with their habits, and the day's log. */
export function Locker({ route }: IScreenProps) {
  const styles = useThemedStyleSheet(pageStyles);
  // The params go through their shape first, and without usable `data` the hook asks the back end.
  const [state, actions] = useLocker({ data: lockerParams(route.params)?.data });
  const isWaiting = useShortWait(state.isLoading);

  // During the first load there is no record yet, so `isError` is already true. `isLoading` has to
  // be checked inside this branch, or the error would flash before the page arrives.
  if (state.isError) {
    return state.isLoading ? (
      <LockerAppShell />
    ) : (
      <ErrorComponent showBackButton={false} errorState={state.errorState} />
    );
  }
  return (
    <WaitingPage isWaiting={isWaiting} skeleton={<LockerAppShell />}>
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
    </WaitingPage>
  );
}
