import { useIsFocused } from '@react-navigation/native';
import { pick } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { anyRecord, either, flag, orElse, record, text } from '@/core/shape';
import { CART_SOURCE, CHECKOUT_SOURCE } from '@/lumo/src/utils/addressConstants';
import type { IScreenProps } from '@/navigation/routeTable';
import { useCart } from '@/stores/cart';
import { useCartPage } from '@/stores/checkout';

import { AddressPage, addressPageParams } from '../AddNewAddress';
import { useCartAddressPage } from './useCartAddressPage';

/** What the cart has learnt about the consultation and the coupon, on its way to the payment. */
export const forPayment = record({
  prescriptionAvailable: orElse(flag, false),
  iaAvailable: orElse(flag, false),
  slotsChosen: orElse(anyRecord, {}),
  slotsAvailable: orElse(either(text, flag), false),
  appointmentAvailable: orElse(flag, false),
  couponCodeValue: orElse(text, ''),
});

export const checkoutAddressParams = record({
  ...pick(addressPageParams.fields, ['newBackIcon', 'isFromGokwik', 'addressDetail', 'requiredFields']),
  addressId: orElse(text, ''),
  isPaymentAddressSet: orElse(flag, false),
});

const CHECKOUT_PAGE = addressPageParams({ source: `${CHECKOUT_SOURCE}_${CART_SOURCE}`, haveBackIcon: true })!;

/** The checkout's step for a customer without an address. As soon as they have one it makes way for the payment. */
export function Address({ navigation, route }: IScreenProps) {
  const given = anyRecord(route.params) ?? {};
  const { addressId, isPaymentAddressSet, ...forForm } = checkoutAddressParams(given)!;
  const { pricing } = useCart().state;
  const { hasAddresses } = useCartAddressPage(addressId, isPaymentAddressSet).state;
  // Fetches the cart page's data anew.
  useCartPage();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);

  // Both the saved form and the filled address book ask for it.
  function goToPayment(): void {
    if (hasLeft.current || !navigation.isFocused()) return;
    hasLeft.current = true;
    navigation.dispatch(RouteActions.replace(SCREENS.PAYMENT_INTERSTITIAL, forPayment(given)));
  }

  const moveOn = useEffectEvent(goToPayment);
  useEffect(() => {
    if (hasAddresses && isFocused) moveOn();
  }, [hasAddresses, isFocused]);

  return (
    <AddressPage
      navigation={navigation}
      params={{ ...CHECKOUT_PAGE, ...forForm }}
      footerParams={{
        pricing,
        title: 'Save & Proceed',
        actions: { navigateToCheckoutPaymentLUMO: goToPayment },
      }}
    />
  );
}
