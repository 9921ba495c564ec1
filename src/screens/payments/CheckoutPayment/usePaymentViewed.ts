import { pick } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';

import { paymentSections } from '@/shared/payments/engine';
import type { IPaymentJson } from '@/stores/checkout';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import type { IPaymentParams } from './shapes';

interface IView {
  params: IPaymentParams;
  paymentJson: IPaymentJson | null;
  isTotalZero: boolean;
  /** Of the wallet. */
  isApplied: boolean;
  hideCod: boolean;
}

const methodRanking = (sections: unknown): string =>
  (paymentSections(sections) ?? [])
    .filter(({ shouldShow }) => shouldShow)
    .map(({ method }, place) => `${method} - ${place + 1}`)
    .join(', ');

/** Reports the page once, and once more when nothing is left to pay. */
export function usePaymentViewed({ params, paymentJson, isTotalZero, isApplied, hideCod }: IView): void {
  const reported = useRef<'toPay' | 'covered'>(undefined);

  const report = useEffectEvent((page: IPaymentJson, isCovered: boolean) => {
    if (reported.current === 'covered' || (reported.current && !isCovered)) return;
    reported.current = isCovered ? 'covered' : 'toPay';
    analytics.trigger(EVENT_MAP.PAYMENT_VIEWED, {
      ...pick(params, ['prescriptionAvailable', 'iaAvailable', 'slotsAvailable', 'appointmentAvailable']),
      ...pick(params, ['couponCodeValue', 'source']),
      ...pick(page, ['preferredEnabled', 'recommendedEnabled']),
      slotsChosen: params.slotsChosen ?? '',
      paymentType: 'ORDER',
      methodRanking: methodRanking(page.sections),
      isApplied,
      ...(isCovered && {
        hideCod,
        isSimplBnplEligible: false,
        isLazyPayEligible: false,
        isCredEligible: false,
        isFullAmountCoveredByWallet: true,
      }),
    });
  });

  useEffect(() => {
    if (paymentJson) report(paymentJson, isTotalZero);
  }, [paymentJson, isTotalZero]);
}
