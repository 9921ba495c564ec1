import FallBackScreen from '../FallBackScreen';
import { WarningSign } from './WarningSign';

interface ILoadFailureProps {
  onRetry: () => void;
  title?: string;
  text?: string;
}

/** In the place of a page, or a part of one, whose data couldn't be had. */
export const LoadFailure = ({
  onRetry,
  title = 'Something went wrong',
  text = 'Please check your connection and try again.',
}: ILoadFailureProps) => (
  <FallBackScreen title={title} text={text} CTAlabel="Try again" actions={{ onClick: onRetry }}>
    <WarningSign />
  </FallBackScreen>
);
