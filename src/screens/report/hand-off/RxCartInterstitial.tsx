/*
 * Two entrances, a link and a card in the app, lead through one component from a schedule token to
 * the prescription's cart. On each render it hands the visitor, the prescription lookup and the
 * state of the add to `rxCartStep`, and the answer drives what happens: ask for a login, add the
 * appointment's products, or leave the screen. Until then a cart skeleton shows.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { SCREENS } from '@/core/navigation/screenNames';
import { record, text } from '@/core/shape';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import CartAppShell from '@/lumo/src/components/common/CartAppShell';
import { useExit } from '@/navigation/hooks';
import type { IScreenProps } from '@/navigation/routeTable';
import { useGuestLogin } from '@/shared/onboarding/useGuestLogin';

import { usePrescription } from '../plan-cart/prescriptionRequest';
import { useAddProductsFromAppointmentId } from '../plan-cart/useAddProductsFromAppointmentId';
import { useVisitor } from '../useVisitor';
import { type IRxEntry, rxCartStep } from './rxCartStep';

export const routeParams = record({ scheduleToken: text, source: text });

const WAY_BACK_FROM_LOGIN = {
  link: { shouldSkipSignUpOrLoginNavigation: true },
  app: {
    signUpNavigationRoute: SCREENS.RX_CART_APP_INTERSTITIAL,
    loginNavigationRoute: SCREENS.RX_CART_APP_INTERSTITIAL,
  },
};

/** Where a link to a prescription leads. */
export function RxCartInterstitial({ route }: IScreenProps) {
  const { scheduleToken = '' } = routeParams(route.params) ?? {};
  return <WayToRxCart key={scheduleToken} entry="link" scheduleToken={scheduleToken} />;
}

/** Where a card of the app leads. It asks for no login before it knows that there is a prescription. */
export function RxCartAppInterstitial({ route }: IScreenProps) {
  const { scheduleToken = '', source = '' } = routeParams(route.params) ?? {};
  return <WayToRxCart key={scheduleToken} entry="app" scheduleToken={scheduleToken} source={source} />;
}

/**
 * Keyed by its token above, so another token starts with a fresh `hasAsked`.
 */
function WayToRxCart(props: IRxEntry) {
  const { entry, scheduleToken } = props;
  const visitor = useVisitor();
  const { lookup } = usePrescription(scheduleToken);
  const [addition, { addProductsFromAppointmentId }] = useAddProductsFromAppointmentId();
  // `addition` brings `rxDataUpdated` and `hasFailed`, so the end of the add leads to a new step.
  const { needsLogin = false, appointmentToAdd, exit } = rxCartStep({ ...props, ...addition, visitor, lookup });

  useGuestLogin({ isDue: needsLogin, loginParams: { ...WAY_BACK_FROM_LOGIN[entry], authParams: { scheduleToken } } });

  // The add goes out once per mount: after a log-out and a new login the step names the same
  // appointment again, and the effect would run a second time.
  const hasAsked = useRef(false);
  const add = useEffectEvent((appointmentID: string) => {
    void ProtectedStorageAsync.setItem(ProtectedStorageAsync.keys.RX_APPOINTMENT_ID, appointmentID);
    void addProductsFromAppointmentId(appointmentID, true);
  });
  useEffect(() => {
    if (!appointmentToAdd || hasAsked.current) return;
    hasAsked.current = true;
    add(appointmentToAdd);
  }, [appointmentToAdd]);

  useExit(exit);
  return <CartAppShell />;
}
