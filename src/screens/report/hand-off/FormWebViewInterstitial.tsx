import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { goBack, useEventSwitch } from '@/actions';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, record, text } from '@/core/shape';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';

import { useVisitor } from '../useVisitor';
import { formLinkStep, type IFormLink } from './formSteps';

export const linkParams = record({ action: text, actionData: anyRecord });

/** Runs the action of a link to a form. Another link starts it afresh. */
export function FormWebViewInterstitial({ navigation, route }: IScreenProps) {
  const link = linkParams(route.params) ?? {};
  return <FormLink key={JSON.stringify(link)} navigation={navigation} {...link} />;
}

function FormLink({ navigation, action = '', actionData }: IFormLink & Pick<IScreenProps, 'navigation'>) {
  const { onEventSwitch } = useEventSwitch();
  const isFocused = useIsFocused();
  const visitor = useVisitor();
  const { isLoggedIn } = visitor;
  const step = formLinkStep(visitor, { action, actionData });
  useExit(step === 'tabs' ? { route: SCREENS.ROOT } : undefined);

  // A login or log-out calls for the action anew, but none on the screens that it has led to.
  const actedFor = useRef<boolean>(undefined);
  const [isOver, setIsOver] = useState(false);
  const act = useEffectEvent(() => onEventSwitch(action, actionData));
  useEffect(() => {
    if (step !== 'act' || !isFocused || isOver || actedFor.current === isLoggedIn) return;
    actedFor.current = isLoggedIn;
    void act().then(() => setIsOver(true));
  }, [step, isFocused, isOver, isLoggedIn]);

  // The action has led nowhere, or opened its screen above this one and the customer has come back.
  useEffect(() => {
    if (isOver && isFocused && navigation.isFocused()) goBack(navigation);
  }, [isOver, isFocused, navigation]);

  return <CartAppShell />;
}
