import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import AppLayout from '@/lumo/src/components/core/AppLayout';

import { GO_BACK, useActions } from './useActions';

interface IFailureViewProps {
  onRetry: () => unknown;
  /** For a screen whose frame has no header. */
  hasBackButton?: boolean;
}

/** In the place of what couldn't be loaded. */
export function FailureView({ onRetry, hasBackButton = false }: IFailureViewProps) {
  const { genericActionHandler } = useActions();
  return (
    <AppLayout hideHeader={!hasBackButton} showBackButton onBackPress={() => genericActionHandler(GO_BACK)}>
      <LoadFailure onRetry={() => void onRetry()} />
    </AppLayout>
  );
}
