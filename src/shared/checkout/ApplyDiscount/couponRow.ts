import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import type { IDiscountStatus, UseCartState } from '@/stores/cart';

// What a coupon row does, whichever way a cart draws it.

type StatusType = IDiscountStatus['type'];

export interface ICouponRowActions {
  onCouponDiscount?: (type: 'coupon', isApply: boolean, value: string) => unknown;
  /** Told of a press on the row's button. */
  handleCouponRemoveCouponDiscount?: (code: string, status?: StatusType) => void;
  /** Told that the coupon screen opens. */
  onApplyDiscountClick?: (report: { coupon: string; coupon_applied?: boolean; section: string }) => void;
  setCouponCodeValue?: (code: string) => void;
  /** The coupon screen hands it the offers that it has fetched. */
  setAvailableCoupons?: (coupons: readonly object[]) => void;
}

export interface ICouponMethodTypeProps extends Pick<
  ICouponRowActions,
  'handleCouponRemoveCouponDiscount' | 'setCouponCodeValue'
> {
  isActive?: boolean;
  isApplied?: boolean;
  /** The code that the cart holds. */
  value?: string;
  status?: StatusType;
  label?: string;
  discountedText?: string;
  onCouponDiscount?: (isApply: boolean, code: string) => unknown;
}

/** The cart also keeps a code that was refused; that one takes nothing off. */
export const isCouponInForce = ({ isApplied, status }: Pick<ICouponMethodTypeProps, 'isApplied' | 'status'>): boolean =>
  Boolean(isApplied) && status === 'success';

interface ICouponRow {
  applyDiscountState?: UseCartState['applyDiscountState'];
  actions?: ICouponRowActions;
  discountedText?: string;
  checkoutConfigCoupons?: unknown;
  prescriptionAvailable?: boolean;
}

/** What the row shows, and its way to the coupon screen. */
export function useCouponRow({ applyDiscountState, actions = {}, discountedText, ...forScreen }: ICouponRow) {
  const navigation = useNavigation();
  const { handleCouponRemoveCouponDiscount, setCouponCodeValue, setAvailableCoupons } = actions;
  const { coupon, discountStatus } = applyDiscountState ?? {};
  const couponMethodProps: ICouponMethodTypeProps = {
    ...coupon,
    status: discountStatus?.coupon?.type ?? 'none',
    label: discountStatus?.coupon?.label ?? '',
    discountedText,
    onCouponDiscount: (isApply, code) => actions.onCouponDiscount?.('coupon', isApply, code),
    isActive: true,
    handleCouponRemoveCouponDiscount,
    setCouponCodeValue,
  };

  function openCoupons(): void {
    // The second half of a double press.
    if (!navigation.isFocused()) return;
    const report = { coupon: coupon?.value || '-', coupon_applied: coupon?.isApplied, section: 'Apply Coupon' };
    actions.onApplyDiscountClick?.(report);
    const params = { ...forScreen, couponMethodProps, setCouponCodeValue, setAvailableCoupons };
    navigation.dispatch(RouteActions.push(SCREENS.APPLY_COUPON_CODE, params));
  }

  return { couponMethodProps, isInForce: isCouponInForce(couponMethodProps), openCoupons };
}

/** Keeps the page told of the cart's code, and gives what the row's button does. */
export function useCouponRemoval({ value = '', status, ...row }: ICouponMethodTypeProps): () => void {
  const tell = useEffectEvent((code: string) => row.setCouponCodeValue?.(code));
  useEffect(() => {
    tell(value);
  }, [value]);

  return () => {
    const removal = row.onCouponDiscount?.(false, value);
    row.handleCouponRemoveCouponDiscount?.(value, status);
    row.setCouponCodeValue?.('');
    // After a failure the cart still holds the code.
    void Promise.resolve(removal).then((hasWorked) => hasWorked === false && row.setCouponCodeValue?.(value));
  };
}
