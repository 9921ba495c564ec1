import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { callback, record } from '@/core/shape';
import { isDiscountAvailable } from '@/lumo/src/utils';
import { useGoBack } from '@/navigation/hooks';
import { isCouponInForce } from '@/shared/checkout/ApplyDiscount';
import { applyDiscount, readDiscountState, useCart, useCartStore } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { cartCouponOf, type Interaction, INTERACTION_TYPE, offersRemoval, refusalOf } from './couponEntry';
import { type ICoupon, useCouponList } from './couponList';

export const routeParams = record({
  couponMethodProps: record({ setShowWalletPoints: callback<() => void>() }),
  setCouponCodeValue: callback<(code: string) => void>(),
  setAvailableCoupons: callback<(coupons: readonly ICoupon[]) => void>(),
});

/** Keeps the page that opened the screen told. */
function useOpener(params: unknown, code: string, coupons: readonly ICoupon[]): void {
  const { couponMethodProps, setCouponCodeValue, setAvailableCoupons } = routeParams(params) ?? {};
  const hasNewWallet = useAppConfig()?.enableNewWallet;

  const tellCode = useEffectEvent((value: string) => setCouponCodeValue?.(value));
  useEffect(() => {
    tellCode(code);
  }, [code]);

  const tellCoupons = useEffectEvent((offers: readonly ICoupon[]) => setAvailableCoupons?.(offers));
  useEffect(() => {
    if (coupons.length > 0) tellCoupons(coupons);
  }, [coupons]);

  const tellClosed = useEffectEvent(() => {
    if (hasNewWallet) couponMethodProps?.setShowWalletPoints?.();
  });
  useEffect(() => () => tellClosed(), []);
}

function useCartCoupon() {
  const { applyDiscountState, pricing, isCartApplyDiscount } = useCart().state;
  const hasNewWallet = useAppConfig()?.enableNewWallet;
  const coupon = cartCouponOf(applyDiscountState, hasNewWallet);
  const readCouponAnew = () => cartCouponOf(readDiscountState(useCartStore.getState().cart), hasNewWallet);
  const { actualPrice, displayDiscountedPrice } = pricing;
  const cartTotal = isDiscountAvailable(displayDiscountedPrice, actualPrice) ? displayDiscountedPrice : actualPrice;
  return { coupon, readCouponAnew, cartTotal, isChanging: isCartApplyDiscount };
}

/** The way back, taken once: by the customer, or as soon as the screen `isDone`. */
function useClosing(isDone: boolean): () => void {
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  function close(): void {
    if (hasLeft.current) return;
    hasLeft.current = true;
    goBack();
  }
  const closeByItself = useEffectEvent(close);
  useEffect(() => {
    if (isDone && isFocused) closeByItself();
  }, [isDone, isFocused]);
  return close;
}

export function useCouponScreen(params: unknown) {
  const navigation = useNavigation();
  const { availableCoupons, listTitle, isLoading } = useCouponList();
  const { coupon, readCouponAnew, cartTotal, isChanging } = useCartCoupon();
  const { value, type } = coupon;
  const isInForce = isCouponInForce({ isApplied: coupon.isApplied, status: type });
  useOpener(params, value, availableCoupons);

  const [entry, setEntry] = useState(value);
  const [followed, setFollowed] = useState(value);
  if (followed !== value) {
    setFollowed(value);
    setEntry(value);
  }

  const interaction = useRef<Interaction>(undefined);
  const removes = offersRemoval(coupon, entry);

  /** The line under the entry tells only of a code that the cart has newly kept: that one the entry follows. */
  function showRefusal(): boolean {
    const kept = readCouponAnew();
    return navigation.isFocused() && kept.value !== value && refusalOf(kept, kept.value) !== '';
  }

  async function applyOrRemove(code = '', isFromList = false): Promise<void> {
    interaction.current = isFromList ? INTERACTION_TYPE.TAP : INTERACTION_TYPE.INPUT;
    await applyDiscount({ isApply: !removes || code !== entry, value: code, showRefusal });
  }

  const place = entry ? availableCoupons.findIndex(({ code }) => code === entry) + 1 : 0;
  const report = useEffectEvent((couponId: number, isFailed: boolean) => {
    if (!isFailed && !isInForce) return;
    analytics.trigger(EVENT_MAP.COUPON_CODE, {
      couponId,
      coupon: entry,
      coupon_applied: true,
      interaction_type: interaction.current,
      isFailed,
      state: 'applied',
      source: 'coupon drawer',
    });
  });
  useEffect(() => {
    if (place > 0 && type !== 'none') report(place, type === 'warning');
  }, [place, type]);

  const close = useClosing(isInForce);

  function topUp(amount: number, offer: ICoupon): void {
    // The second half of a double press.
    if (!navigation.isFocused()) return;
    analytics.trigger(EVENT_MAP.WALLET_PAY_CLICKED, { ...offer, Source: 'Checkout' });
    navigation.dispatch(
      RouteActions.push(SCREENS.WALLET_PAYMENT_SCREEN, {
        amount,
        successScreen: SCREENS.PAYMENT_INTERSTITIAL,
        successLabel: 'Go To Checkout',
        successScreenParams: { shouldFetchWalletPoints: true, forceFetchCart: true },
      }),
    );
  }

  const refusal = refusalOf(coupon, entry);
  const isBusy = isLoading || isChanging;
  const state = { availableCoupons, listTitle, cartTotal, entry, removes, refusal, isBusy };
  return { state, actions: { setEntry, applyOrRemove, topUp, close } };
}
