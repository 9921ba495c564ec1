/*
 * Keeps a journey's visibility and reports its view and the press of its button. Mounting reads
 * the stored flag; 'true' makes the journey visible, which sets off the report and, with autoHide,
 * the timer. When the timer fires, the state and the flag both turn false, so the next mount stays
 * hidden.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useEventSwitch } from '@/actions';
import { LOCAL_STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { amountOf, recordOf, recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { analytics, EVENT_MAP } from '@/utils/analytics';
import { doesObjectExist } from '@/widgets/actions';

import type { IStepProgressIndicatorWrapperProps } from './types';

const FLAG = LOCAL_STORAGE_KEYS.SHOW_STEP_PROGRESS_INDICATOR;

/** Shows the journey only while the stored flag says so, and takes the flag back once a journey has hidden itself. */
export function useStepProgressIndicator({ config, steps, cta, from }: IStepProgressIndicatorWrapperProps) {
  const { onEventSwitch } = useEventSwitch();
  /** Unknown while the flag is being read. */
  const [isVisible, setIsVisible] = useState<boolean>();
  // These two times feed both the animation and the timer. By default the fade begins at 3000 ms
  // and ends at 3400, just when the journey is removed.
  const visibilityTime = amountOf(config?.visibilityTime, 3000);
  const fadeAnimationDuration = amountOf(config?.fadeAnimationDuration, 400);
  const isFading = isVisible === true && config?.autoHide === true;

  // The first active step goes into both events; further active ones are ignored.
  const active = recordsOf(steps).find(({ status }) => status === 'active');
  const activeStep = { step: textOf(active?.id), step_label: textOf(active?.label) };

  // `void` keeps the promise from being returned to React as the effect's cleanup.
  useEffect(() => void ProtectedStorageAsync.getItem(FLAG).then((flag) => setIsVisible(flag === 'true')), []);

  // As an effect event it reads the current step without having `activeStep`, a new object on each
  // render, among the dependencies.
  const reportView = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.JOURNEY_TRACKER_VIEWED, { ...activeStep, from: textOf(from) }),
  );
  // Another list of steps or another `from` counts as a further view while the journey is visible.
  useEffect(() => {
    if (isVisible) reportView();
  }, [isVisible, steps, from]);

  // The times are read when the timer starts; a configuration that changes later doesn't move its
  // end.
  const hideInTime = useEffectEvent(() => {
    setTimeout(() => {
      setIsVisible(false);
      void ProtectedStorageAsync.setItem(FLAG, 'false');
    }, visibilityTime + fadeAnimationDuration);
  });
  useEffect(() => {
    // Whoever leaves meanwhile has seen the journey: the time runs on.
    if (isFading) hideInTime();
  }, [isFading]);

  function handleCTAClicked(): void {
    if (!doesObjectExist(cta)) return;
    const action = textOf(cta.action);
    const actionData = recordOf(cta.actionData) ?? {};
    analytics.trigger(EVENT_MAP.JOURNEY_TRACKER_CTA_CLICKED, {
      label: textOf(cta.label),
      ...activeStep,
      navigation_to: JSON.stringify({ action, actionData }),
    });
    void onEventSwitch(action, actionData);
  }

  const fade = isFading ? { delay: visibilityTime, duration: fadeAnimationDuration } : null;
  return [{ isVisible, fade }, { handleCTAClicked }] as const;
}
