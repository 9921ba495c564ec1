import { ErrorComponent } from '@/lumo/src/components/common/ErrorComponent';

const errorState = {
  title: 'We could not load your prescription.',
  subText: 'Please check your connection and try again.',
};

interface IPrescriptionFailureProps {
  onRetry: () => void;
  /** For a screen without a header. */
  onGoBack?: () => void;
}

export const PrescriptionFailure = ({ onRetry, onGoBack }: IPrescriptionFailureProps) => (
  <ErrorComponent
    errorState={errorState}
    onRetry={onRetry}
    showBackButton={onGoBack !== undefined}
    handleGoBack={onGoBack}
  />
);
