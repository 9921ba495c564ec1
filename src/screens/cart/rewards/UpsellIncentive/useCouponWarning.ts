import { useEffect, useState } from 'react';

import type { IDiscountStatus } from '@/stores/cart';

const SHOWN_MS = 4000;

/** Each cart answer brings a status of its own, so a code that is refused twice is told twice. */
export function useCouponWarning(status?: IDiscountStatus) {
  const isRefused = status?.type === 'warning';
  const [isValidCoupon, setIsValidCoupon] = useState(true);
  if (isRefused && isValidCoupon) setIsValidCoupon(false);
  if (status?.type === 'success' && !isValidCoupon) setIsValidCoupon(true);

  const [told, setTold] = useState<IDiscountStatus>();
  useEffect(() => {
    if (status?.type !== 'warning') return undefined;
    const timer = setTimeout(() => setTold(status), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [status]);

  return { isValidCoupon, warning: isRefused && status !== told ? status.label : '' };
}
