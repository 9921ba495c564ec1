import { useIsFocused } from '@react-navigation/native';
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useEventSwitch } from '@/actions';
import type { IAppAction } from '@/core/actions';
import { pathTo } from '@/core/navigation/pathTo';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, count, flag, record, text } from '@/core/shape';
import { toast } from '@/core/toast';
import HabitInternalAppShell from '@/lumo/src/components/common/HabitInternalAppShell';
import type { IScreenProps } from '@/navigation/routeTable';
import { useBackKey } from '@/navigation/useBackKey';
import { useReFetchAppConfig } from '@/session/launch-fetches';

import { usePostFlowAction } from './usePostFlowAction';

export const params = record({
  thankyouPageRedirection: record({ orderId: text }),
  onboardingData: record({
    // A link can bring these, so they name neither an address nor headers.
    fetchingDataParam: record({
      flowId: text,
      enabled: flag,
      cacheTime: count,
      timeout: count,
      retry: count,
      params: anyRecord,
    }),
  }),
});

const USUAL_FETCH = { cacheTime: 10_000 };

/** Milliseconds after which somebody who has paid might think that they haven't. */
const PATIENCE = 8000;

/** A web page's address brings its own "?" or "&". */
const dataWithOrder = ({ action, actionData }: IAppAction, orderId: string) =>
  action === 'WEB_VIEW'
    ? { ...actionData, url: `${text(actionData?.url) ?? ''}orderId=${encodeURIComponent(orderId)}` }
    : { ...actionData, orderId };

/** Where every order ends: the back end says which screens thank for it. */
export function OrderProcessing({ navigation, route }: IScreenProps) {
  const { thankyouPageRedirection, onboardingData } = params(route.params) ?? {};
  const orderId = thankyouPageRedirection?.orderId ?? '';
  const isFocused = useIsFocused();
  const { onEventSwitch } = useEventSwitch();
  const { handleRefetchAppConfig } = useReFetchAppConfig('OrderProcessing');
  const [enabled, setEnabled] = useState(false);
  const options = { flowId: 'thankyou', enabled, ...(onboardingData?.fetchingDataParam ?? USUAL_FETCH) };
  const [{ data, isError }] = usePostFlowAction(options);

  const refetchConfig = useEffectEvent(() => handleRefetchAppConfig());
  useEffect(() => void refetchConfig().then(() => setEnabled(true)), []);

  const thankedFor = useRef<string>(undefined);
  const sayThanks = useEffectEvent(() => {
    if (thankedFor.current !== orderId) toast('success', 'Your order has been placed.');
    thankedFor.current = orderId;
  });

  const steppedFor = useRef<string>(undefined);
  const moveOn = useEffectEvent(() => {
    // Whoever comes back from the steps' screens has nothing to wait for.
    const isNew = steppedFor.current !== orderId;
    const steps = (isNew && data?.sequence) || [];
    steppedFor.current = orderId;
    for (const step of steps) void onEventSwitch(step.action, dataWithOrder(step, orderId));
    if (!navigation.isFocused()) return;
    // No step has opened a screen, and this one has no way out.
    if (isNew) sayThanks();
    void onEventSwitch('APP_NAV', { ...pathTo(SCREENS.ROOT), orderId, shouldReplace: true });
  });
  const isNeverAsked = enabled && !(options.enabled && options.flowId);
  const isKnown = isNeverAsked || (options.enabled && (isError || data !== undefined));
  useBackKey(noop, !isKnown);
  useEffect(() => {
    if (isKnown && isFocused) moveOn();
  }, [isKnown, isFocused, orderId]);
  useEffect(() => {
    if (isKnown) return undefined;
    const timer = setTimeout(() => sayThanks(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isKnown]);

  return <HabitInternalAppShell />;
}
