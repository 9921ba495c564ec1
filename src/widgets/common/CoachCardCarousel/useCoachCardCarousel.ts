/*
 * Fetches the coach cards of a widget and runs the events that come with them. `useLazyWidget`
 * makes the request, `useRefetchWhenOutdated` is given the means to repeat it, and an effect
 * passes `onMountEvents` to the event switch.
 */
import { useEffect, useEffectEvent } from 'react';

import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';

import { useLazyWidget, useRefetchWhenOutdated } from '../../data';
import type { ICoachCard } from '../CoachCard';

interface ICoachAnswer {
  coachCards?: readonly (ICoachCard & { id?: string | number })[];
  /** What the app does once the cards have come. */
  onMountEvents?: readonly IAppAction[];
}

export interface ICoachCards {
  /** Where the cards come from, and how to ask for them. */
  data?: { apiConfig?: Partial<Parameters<typeof useLazyWidget>[0]> | null } | null;
  /** Nothing is fetched until the page says `false`. */
  dynamicState?: { disableFetch?: boolean } | null;
}

export function useCoachCardCarousel({ data, dynamicState }: ICoachCards) {
  const { identifier, url, ...options } = data?.apiConfig ?? {};
  const address = textOf(url);
  // Compared with `false`, so a missing `dynamicState` holds back the request and the events too.
  const isWaiting = dynamicState?.disableFetch !== false;
  const [{ loading, error, data: answer, askedAt }, { fetchWidgetData }] = useLazyWidget({
    ...options,
    identifier: textOf(identifier),
    url: address,
    disabled: !address || isWaiting,
  });
  useRefetchWhenOutdated(address && !isWaiting ? textOf(identifier) : '', fetchWidgetData);
  const { coachCards, onMountEvents }: ICoachAnswer = answer ?? {};

  const { onEventSwitch } = useEventSwitch();
  // An effect event reads the newest values without making them dependencies, so a new
  // `onEventSwitch` does not run the events again. They are started in order, but none waits for
  // the one before.
  const runMountEvents = useEffectEvent(() => {
    for (const { action, actionData } of recordsOf(onMountEvents)) void onEventSwitch(textOf(action), actionData);
  });
  // `askedAt` is not read here, but without it a repeated request whose answer leaves
  // `onMountEvents` the same array would not run the events again.
  useEffect(() => {
    if (!isWaiting) runMountEvents();
  }, [onMountEvents, isWaiting, askedAt]);

  return { state: { loading, error, coachCards: recordsOf(coachCards) } };
}
