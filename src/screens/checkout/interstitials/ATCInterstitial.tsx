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
  /** What follows in the place of the cart, if it opens a screen. */
  action: filledText,
  actionData: anyRecord,
});

/** Puts several products into the cart, and goes on, whether that works or not. */
export function ATCInterstitial({ navigation, route }: IScreenProps) {
  const { action, actionData, disableMultiAtc, source = '', ...addition } = routeParams(route.params) ?? {};
  const { onEventSwitch } = useEventSwitch();
  const isFocused = useIsFocused();

  async function add(): Promise<void> {
    if (!disableMultiAtc && !isEmpty(addition.products)) await multiAddAtc({ ...addition, source });
  }
  const hasTried = useVisitFetches({ add }, true).outcome === 'done';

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
    if (action && hasTried && isFocused) act(action);
  }, [action, hasTried, isFocused]);

  const toCart = leave(SCREENS.CART, { ...actionData, analyticsSource: source });
  return <Interstitial step={hasTried && (!action || hasLedNowhere) ? toCart : { kind: 'wait' }} />;
}
