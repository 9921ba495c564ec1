import isEmpty from 'es-toolkit/compat/isEmpty';

import { useBookSlotsStore } from '@/stores/cart';
import { usePaymentJsonStore } from '@/stores/checkout';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { PAYMENT_CONSTANT } from './constants';
import type { PayOptions } from './types';

/** Names its fields one by one, because the options carry the card. */
export function reportPaymentStart(options: PayOptions, source?: string): void {
  const { amount, method, paymentType, paymentPartner, analytics: names, savedCardsCount } = options;
  const { isSavedCard = false, tokenize = false, section = '' } = options;
  const { preferredEnabled, recommendedEnabled } = usePaymentJsonStore.getState().paymentJson ?? {};
  const partial = options.partialCod ? PAYMENT_CONSTANT.PARTIAL_COD : undefined;

  analytics.trigger(EVENT_MAP.PAY_CLICKED, {
    type: partial ?? (names?.methodType || paymentPartner),
    paymentProvider: partial ?? (names?.method || method),
    paymentType,
    isSavedCard,
    savedCardsCount,
    tokenize,
    source,
    preferredEnabled,
    recommendedEnabled,
    rechargeAmount: paymentType === 'WALLET' ? amount : '-',
    section,
  });
  analytics.trigger(EVENT_MAP.PAYMENT_STARTED, {
    PAYMENT_TYPE: paymentType,
    ...(amount !== undefined && { AMOUNT: amount }),
    PAYMENT_METHOD: partial ?? method,
    PAYMENT_PARTNER: paymentPartner,
  });
  const { bookSlotsData } = useBookSlotsStore.getState();
  if (!isEmpty(bookSlotsData)) analytics.trigger(EVENT_MAP.BOOK_SLOT_DATA_ON_PLACE_ORDER, bookSlotsData);
}
