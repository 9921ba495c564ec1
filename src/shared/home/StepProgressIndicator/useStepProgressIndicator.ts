import { use, useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { useAppConfig } from '@/config/appConfig';
import { AskedAt } from '@/core/answers';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { useIsInSight } from '@/lumo/src/hooks';
import { amountOf, recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IStepProgressIndicatorWrapperProps } from './types';

/** Shows the journey only while the stored flag says so, and takes the flag back once a journey has hidden itself. */
export function useStepProgressIndicator({ config, steps, cta, from }: IStepProgressIndicatorWrapperProps) {
  const { onEventSwitch } = useEventSwitch();
  const [visibility, setVisibility] = useState<'unknown' | 'visible' | 'hidden'>('unknown');
  const hasSteps = recordsOf(steps).some(({ label }) => textOf(label));
  const isVisible = hasSteps && visibility === 'visible';
  const visibilityTime = amountOf(config?.visibilityTime, 3000);
  const fadeAnimationDuration = amountOf(config?.fadeAnimationDuration, 400);
  const isFading = isVisible && config?.autoHide === true;

  const active = recordsOf(steps).find(({ status }) => status === 'active');
  const activeStep = { step: textOf(active?.id), step_label: textOf(active?.label) };

  // Each fetch of the configuration raises the flag again.
  const appConfig = useAppConfig();
  const isInSight = useIsInSight();
  useEffect(() => {
    if (!isInSight) return;
    void ProtectedStorageAsync.getItem(LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR).then((flag) =>
      setVisibility(flag === 'true' ? 'visible' : 'hidden'),
    );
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
      setVisibility('hidden');
      void ProtectedStorageAsync.setItem(LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR, 'false');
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
  return [{ hasSteps, visibility, fade }, { handleCTAClicked }] as const;
}
