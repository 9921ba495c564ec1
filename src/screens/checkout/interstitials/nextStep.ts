/*
 * Decides from a snapshot of a visit what an interstitial does next: wait, tell of a failure,
 * select an address or leave for another screen. Both functions are pure and go through their
 * conditions in order, the first that fits giving the step. The order therefore carries the rules,
 * and calling them again with the same visit gives the same step.
 */
import type { To } from '@/core/navigation/routeActions';
import type { ParamsOf, RouteName } from '@/core/navigation/routeParams';
import { SCREENS } from '@/core/navigation/screenNames';
import type { IRequiredFields } from '@/stores/addresses';

import type { Outcome } from './useVisitFetches';

export type Step =
  | { kind: 'wait' }
  | { kind: 'fail' }
  | { kind: 'selectAddress'; id: string }
  | { kind: 'leave'; route: RouteName; params?: ParamsOf<RouteName> };

const WAIT: Step = { kind: 'wait' };
const FAIL: Step = { kind: 'fail' };
/**
 * Builds the step for leaving; omitted params stay undefined.
 */
export const leave: To<Step> = (route, params?) => ({ kind: 'leave', route, params });

export type Customer = 'unknown' | 'guest' | 'loggedIn';

interface IVisit {
  customer: Customer;
  /** How the fetches stand that the next screen can't do without. */
  fetches: Outcome;
  /** It is loading or changing, so its total may not be the last word. */
  isCartBusy: boolean;
  isAddressLoading: boolean;
  /**
   * Null and an empty string both count as no selection on the way to the payment.
   */
  selectedAddressId: string | null;
  requiredFields: IRequiredFields;
}

export interface ICheckoutVisit extends IVisit {
  addressCount: number;
  itemCount: number;
  isPaymentAddressSet: boolean;
  /** What is known of the consultation by now. */
  consultation: object;
}

export function stepOfCheckout(visit: ICheckoutVisit): Step {
  const { CHECKOUT_INTERSTITIAL: here } = SCREENS;
  if (visit.customer === 'unknown') return WAIT;
  // Judged before the fetches, so that a lapsed login that made one fail leads to the login and
  // not to the failure.
  if (visit.customer === 'guest')
    return leave(SCREENS.AUTH, { signUpNavigationRoute: here, loginNavigationRoute: here });
  if (visit.fetches === 'failed') return FAIL;
  // The counts below are final only once all of this has settled; without the wait, an unloaded
  // book would lead to the address form.
  if (visit.fetches === 'running' || visit.isCartBusy || visit.isAddressLoading) return WAIT;

  const { selectedAddressId: addressId, requiredFields, isPaymentAddressSet, consultation } = visit;
  if (visit.addressCount === 0) {
    return leave(SCREENS.CHECKOUT_ADDRESS_NEW, { addressId, requiredFields, isPaymentAddressSet, ...consultation });
  }
  if (visit.itemCount === 0) return leave(SCREENS.CART);
  return leave(SCREENS.PAYMENT_INTERSTITIAL, { ...consultation, fromScreen: here });
}

export interface IPaymentVisit extends IVisit {
  /** Of the customer's own addresses, not the checkout partner's. Null until the list is known. */
  ownAddressIds: readonly string[] | null;
  /**
   * Keeps the same selection from being requested over and over while the store doesn't show it
   * yet.
   */
  hasSelectionBeenTried: boolean;
  isEligibilityKnown: boolean;
  /** For the payment screen. */
  params: object;
}

export function stepOfPayment(visit: IPaymentVisit): Step {
  const { ownAddressIds, selectedAddressId, requiredFields } = visit;
  if (visit.customer === 'unknown') return WAIT;
  if (visit.customer === 'guest') return leave(SCREENS.CHECKOUT_INTERSTITIAL);
  if (visit.fetches === 'failed') return FAIL;
  // Not known is different from empty: null waits, while an empty list leads to the address form
  // below.
  if (!ownAddressIds || visit.isAddressLoading) return WAIT;

  const [firstId] = ownAddressIds;
  if (!firstId) return leave(SCREENS.CHECKOUT_ADDRESS_NEW, { addressId: selectedAddressId, requiredFields });
  // With ['home', 'work'], an id of 'deleted', '' or null gives 'home' on the first try and a wait
  // after it.
  if (!ownAddressIds.includes(selectedAddressId ?? '')) {
    return visit.hasSelectionBeenTried ? WAIT : { kind: 'selectAddress', id: firstId };
  }
  // Comes after the address checks, so that the form or the selection need not wait for the other
  // fetches.
  if (visit.fetches === 'running' || visit.isCartBusy || !visit.isEligibilityKnown) return WAIT;
  return leave(SCREENS.CHECKOUT_PAYMENT, visit.params);
}
