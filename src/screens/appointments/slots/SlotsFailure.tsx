import { imageUrl } from '@/config/origins';
import FallBackScreen from '@/lumo/src/components/common/FallBackScreen';

export function SlotsFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <FallBackScreen
      image={imageUrl('warning')}
      title="Something went wrong"
      CTAlabel="Try again"
      actions={{ onClick: onRetry }}
      stylesConfig={{ flex: 1, justifyContent: 'center' }}
    />
  );
}
