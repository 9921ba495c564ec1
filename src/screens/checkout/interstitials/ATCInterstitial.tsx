import { useIsFocused } from '@react-navigation/native';
import isEmpty from 'es-toolkit/compat/isEmpty';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { goBack, useEventSwitch } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, filledText, flag, record, text } from '@/core/shape';
import type { IScreenProps } from '@/navigation/routeTable';
import { multiAddAtc } from '@/stores/cart';

import { Interstitial } from './Interstitial';
import { leave } from './nextStep';
import { useVisitFetches } from './useVisitFetches';

export const routeParams = record({
  /** Quantities by SKU or URL key. */
  products: anyRecord,
  doctor: flag,
  source: text,
  coupon: text,
  emptyCart: flag,
  disableMultiAtc: flag,
  /** Leads back to where they were picked when they can't be had, so that the picks aren't lost. */
  returnsOnFailure: flag,
  /** What follows in the place of the cart, if it opens a screen. */
  action: filledText,
  actionData: anyRecord,
});

/** Puts several products into the cart, and goes on, mostly whether that works or not. */
export function ATCInterstitial({ navigation, route }: IScreenProps) {
  const {
    action,
    actionData,
    disableMultiAtc,
    returnsOnFailure,
    source = '',
    ...addition
  } = routeParams(route.params) ?? {};
  const { onEventSwitch } = useEventSwitch();
  const isFocused = useIsFocused();

  async function add(): Promise<boolean> {
    const isAdded = disableMultiAtc || isEmpty(addition.products) || (await multiAddAtc({ ...addition, source }));
    return isAdded || !returnsOnFailure;
  }
  const { outcome } = useVisitFetches({ add }, true);
  const isAdded = outcome === 'done';
  const isRefused = outcome === 'failed';
  useEffect(() => {
    if (isRefused && isFocused) goBack(navigation);
  }, [isRefused, isFocused, navigation]);

  const hasActed = useRef(false);
  const [hasLedNowhere, setHasLedNowhere] = useState(false);
  const act = useEffectEvent((name: string) => {
    // The action has opened its screen above this one, and the customer has come back.
    if (hasActed.current) return goBack(navigation);
    hasActed.current = true;
    void onEventSwitch(name, { shouldReplace: true, analyticsSource: source, ...actionData }).then(() =>
      setHasLedNowhere(navigation.isFocused()),
    );
  });
  useEffect(() => {
    if (action && isAdded && isFocused) act(action);
  }, [action, isAdded, isFocused]);

  const toCart = leave(SCREENS.CART, { ...actionData, analyticsSource: source });
  return <Interstitial step={isAdded && (!action || hasLedNowhere) ? toCart : { kind: 'wait' }} />;
}
