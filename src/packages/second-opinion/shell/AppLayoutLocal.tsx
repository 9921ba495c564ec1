import { useNavigation } from '@react-navigation/native';

import AppLayout, { type IAppLayoutProps } from '@/lumo/src/components/core/AppLayout';

import { FailureView } from './FailureView';
import { GO_BACK, useActions } from './useActions';
import { useHydrate } from './useHydrate';

/** The frame of every screen of the package. What is inside finds configuration, permissions and id maps loaded. */
export function AppLayoutLocal({ children, ...frame }: Omit<IAppLayoutProps, 'onBackPress'>) {
  const { genericActionHandler } = useActions();
  const { isReady, hasFailed, retry } = useHydrate();
  // Also from a screen that a link has opened the way back leads somewhere: to the tabs.
  const hasWayBack = useNavigation().getState()?.type !== 'tab';
  const isHeaderless = Boolean(frame.hideHeader || frame.isTransparent);
  return (
    <AppLayout showBackButton={hasWayBack} {...frame} onBackPress={() => genericActionHandler(GO_BACK)}>
      {isReady && children}
      {hasFailed && <FailureView onRetry={retry} hasBackButton={isHeaderless && hasWayBack} />}
    </AppLayout>
  );
}
