import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';

const errorState = {
  title: 'We could not load your prescription.',
  subText: 'Please check your connection and try again.',
};

export const PrescriptionFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorComponent errorState={errorState} onRetry={onRetry} showBackButton={false} />
);
