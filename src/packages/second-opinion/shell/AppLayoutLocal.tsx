import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import AppLayout, { type IAppLayoutProps } from '@/lumo/src/components/core/AppLayout';

import { BackBar } from './BackBar';
import { FailureView } from './FailureView';
import { CloseButton, ScreenSheet } from './ScreenSheet';
import { GO_BACK, useActions } from './useActions';
import { useHydrate } from './useHydrate';

/** The screen below shows through, but takes no presses: an invisible sheet would look like a dead app. */
const SheetToCome = ({ onClose }: { onClose: () => void }) => (
  <ScreenSheet>
    <View style={{ alignItems: 'flex-end' }}>
      <CloseButton onPress={onClose} />
    </View>
  </ScreenSheet>
);

/** The frame of every screen of the package. What is inside finds configuration, permissions and id maps loaded. */
export function AppLayoutLocal({ children, ...frame }: Omit<IAppLayoutProps, 'onBackPress'>) {
  const { genericActionHandler } = useActions();
  const { isReady, hasFailed, retry } = useHydrate();
  // Also from a screen that a link has opened the way back leads somewhere: to the tabs.
  const hasWayBack = useNavigation().getState()?.type !== 'tab';
  const isHeaderless = Boolean(frame.hideHeader || frame.isTransparent);
  const goBack = () => genericActionHandler(GO_BACK);
  const isLoading = !isReady && !hasFailed;
  return (
    <AppLayout showBackButton={hasWayBack} {...frame} onBackPress={goBack}>
      {isReady && children}
      {isLoading && frame.hideHeader && hasWayBack && <BackBar hasDivider={false} onBack={goBack} />}
      {isLoading && frame.isTransparent && <SheetToCome onClose={goBack} />}
      {hasFailed && <FailureView onRetry={retry} hasBackButton={isHeaderless && hasWayBack} />}
    </AppLayout>
  );
}
