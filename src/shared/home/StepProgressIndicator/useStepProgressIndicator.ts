import { use, useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useAppConfig } from '@/config/appConfig';
import { AskedAt } from '@/core/answers';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { MMKVStorage } from '@/core/storage/MMKVStorage';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useIsInSight } from '@/lumo/src/hooks';
import { amountOf, recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IStepProgressIndicatorWrapperProps } from './types';

const FLAG = LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR;

/** Shows the journey only while the stored flag says so, and takes the flag back once a journey has hidden itself. */
export function useStepProgressIndicator({ config, steps, cta, from }: IStepProgressIndicatorWrapperProps) {
  const { onEventSwitch } = useEventSwitch();
  const isInSight = useIsInSight();
  // Read at once: what stands below would move if it came later.
  const [isWanted, setIsWanted] = useState(() => isInSight && MMKVStorage.getString(FLAG) === 'true');
  const isVisible = isWanted && recordsOf(steps).some(({ label }) => textOf(label));
  const visibilityTime = amountOf(config?.visibilityTime, 3000);
  const fadeAnimationDuration = amountOf(config?.fadeAnimationDuration, 400);
  const isFading = isVisible && config?.autoHide === true;

  const active = recordsOf(steps).find(({ status }) => status === 'active');
  const activeStep = { step: textOf(active?.id), step_label: textOf(active?.label) };

  // Each fetch of the configuration raises the flag again.
  const appConfig = useAppConfig();
  useEffect(() => {
    if (!isInSight) return;
    void ProtectedStorageAsync.getItem(FLAG).then((flag) => setIsWanted(flag === 'true'));
  }, [isInSight, appConfig]);

  const askedAt = use(AskedAt);
  const reportView = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.JOURNEY_TRACKER_VIEWED, { ...activeStep, from: textOf(from) }),
  );
  useEffect(() => {
    if (isVisible) reportView();
  }, [isVisible, steps, from, askedAt]);

  const hideInTime = useEffectEvent(() => {
    setTimeout(() => {
      setIsWanted(false);
      void ProtectedStorageAsync.setItem(FLAG, 'false');
    }, visibilityTime + fadeAnimationDuration);
  });
  useEffect(() => {
    // Whoever leaves meanwhile has seen the journey: the time runs on.
    if (isFading) hideInTime();
  }, [isFading]);

  function handleCTAClicked(): void {
    const action = textOf(cta?.action);
    const actionData = recordOf(cta?.actionData) ?? {};
    analytics.trigger(EVENT_MAP.JOURNEY_TRACKER_CTA_CLICKED, {
      label: textOf(cta?.label),
      ...activeStep,
      navigation_to: JSON.stringify({ action, actionData }),
    });
    void onEventSwitch(action, actionData);
  }

  const fade = isFading ? { delay: visibilityTime, duration: fadeAnimationDuration } : null;
  return [{ isVisible, fade }, { handleCTAClicked }] as const;
}
