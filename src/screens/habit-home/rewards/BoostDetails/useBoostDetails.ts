import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppActions } from '@/actions';

import { usePageRecord } from '../../page/usePageRecord';
import { type BoostDetailsConfig, type BoostTask, fetchBoostDetails } from './boostDetailsRequest';

export function useBoostDetails(config: BoostDetailsConfig) {
  const { handleAppAction } = useAppActions();
  const navigation = useNavigation();
  const [{ record: pageData, isLoading }, load] = usePageRecord(() => fetchBoostDetails(config), {
    identity: `${config.method} ${config.url}`,
  });

  const hasRunEvents = useRef(false);
  const runMountEvents = useEffectEvent(() => {
    if (hasRunEvents.current || !pageData?.onMountEvents?.length) return;
    hasRunEvents.current = true;
    for (const { action, actionData } of pageData.onMountEvents) void handleAppAction({ action, actionData });
  });
  useEffect(() => runMountEvents(), [pageData]);

  function handeTaskCtaOnClick({ action, actionData, analyticsData }: NonNullable<BoostTask['taskCta']>): void {
    // A second press would replace the screen that the first one has opened.
    if (!action || !navigation.isFocused()) return;
    void handleAppAction({ action: 'TRIGGER_EVENTS', actionData: { ...analyticsData } });
    void handleAppAction({ action, actionData: { shouldReplace: true, ...actionData } });
  }

  return [
    { pageData, isLoading },
    { handeTaskCtaOnClick, tryAgain: () => void load() },
  ] as const;
}
