import { restart } from '@/platform/app';
import { AppLaunchErrorScreen } from '@/session/launch-failure';
import { NETWORK_ERRORS } from '@/session/launch-fetches';

import type { ILaunchFailure } from './useLaunch';

const SLOW = {
  title: 'Slow Network!',
  subtitle:
    'Looks like your network connection is a bit slow. <br/><br/>Consider connecting to a Wi-Fi network, or re-check your mobile data connection and try again',
};
const OFFLINE = {
  title: 'Network Failure!',
  subtitle: "Looks like you're offline. <br/><br/>Please check your network connection and try again",
};
const TECHNICAL = {
  title: 'Technical Failure!',
  subtitle: 'We are actively working to resolve this issue. Please try again after some time.',
};

function explain(failureReason: string) {
  switch (failureReason) {
    case NETWORK_ERRORS.ERR_CANCELED:
    case NETWORK_ERRORS.ETIMEDOUT:
      return SLOW;
    case NETWORK_ERRORS.OFFLINE:
      return OFFLINE;
    default:
      return TECHNICAL;
  }
}

/** What the customer sees of a failed launch. The way out is another start. */
export function AppLaunchErrorScreenProcessor({ errorData }: { errorData: ILaunchFailure }) {
  const { failureBlock, failureReason } = errorData;
  return (
    <AppLaunchErrorScreen
      {...explain(failureReason)}
      cta={{ label: 'Refresh', onPress: restart }}
      failureBlock={failureBlock}
      failureReason={failureReason}
    />
  );
}
