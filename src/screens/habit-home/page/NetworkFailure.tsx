import { restart } from '@/platform/app';
import { AppLaunchErrorScreen, failureReasonOf } from '@/session/launch-failure';

export function NetworkFailure({ error, failureBlock }: { error: Error; failureBlock: string }) {
  return (
    <AppLaunchErrorScreen
      title="Network Failure!"
      subtitle="Looks like you are not having good internet connectivity at the moment. <br/><br/>No worries, just hit refresh to start interacting with coach!"
      cta={{ label: 'Refresh', onPress: restart }}
      failureReason={failureReasonOf(error)}
      failureBlock={failureBlock}
    />
  );
}
