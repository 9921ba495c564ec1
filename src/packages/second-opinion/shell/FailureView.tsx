import { imageUrl } from '@/config/origins';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';
import AppLayout from '@/lumo/src/components/core/AppLayout';

import { GO_BACK, useActions } from './useActions';

interface IFailureViewProps {
  onRetry: () => unknown;
  title?: string;
  /** For a screen whose frame has no header. */
  hasBackButton?: boolean;
}

const CENTRED = { flex: 1, justifyContent: 'center' } as const;

/** In the place of what couldn't be loaded. */
export function FailureView({ onRetry, title = 'Something went wrong', hasBackButton = false }: IFailureViewProps) {
  const { genericActionHandler } = useActions();
  return (
    <AppLayout hideHeader={!hasBackButton} showBackButton onBackPress={() => genericActionHandler(GO_BACK)}>
      <FallBackScreen
        image={imageUrl('warning')}
        title={title}
        CTAlabel="Try again"
        actions={{ onClick: () => void onRetry() }}
        stylesConfig={CENTRED}
      />
    </AppLayout>
  );
}
