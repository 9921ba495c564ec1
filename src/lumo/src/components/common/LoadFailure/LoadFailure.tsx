import { imageUrl } from '@/config/origins';

import FallBackScreen from '../FallBackScreen';

/** In the place of a page, or a part of one, whose data couldn't be had. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <FallBackScreen
    image={imageUrl('warning')}
    title="Something went wrong"
    text="Please check your connection and try again."
    CTAlabel="Try again"
    actions={{ onClick: onRetry }}
    stylesConfig={{ flex: 1, justifyContent: 'center' }}
  />
);
