/*
 * Asks the gateway for its payment methods and gives the net banking ones to the screen as a list
 * of banks. The hook starts with an empty list and fills it once the answer is in; a failure is
 * logged and leaves it empty.
 */
import axios from 'axios';
import { useEffect, useState } from 'react';

import { encoded } from '@/config/apiUrl';
import { BRAND_CONFIG } from '@/config/brand';
import { GATEWAY_ORIGIN } from '@/config/origins';
import { logError } from '@/core/errors/logError';
import { filledText, list, needed, record, text } from '@/core/shape';

export interface BankOption {
  /** The gateway's code of the bank. */
  value: string;
  /**
   * The gateway's `description`, shown to the customer and searched.
   */
  label: string;
}

export const paymentMethodsAnswer = record({
  payment_methods: needed(
    list(record({ payment_method_type: text, payment_method: needed(filledText), description: needed(filledText) })),
  ),
});

/** Milliseconds. */
const TIME_LIMIT = 20_000;

/** None when they can't be had. The gateway is another's host: it gets none of our headers. */
async function fetchBanks(): Promise<BankOption[]> {
  try {
    const url = `${GATEWAY_ORIGIN}/merchants/${encoded(BRAND_CONFIG.JUSPAY_MERCHANT_ID)}/paymentmethods`;
    const answer = paymentMethodsAnswer((await axios.get(url, { timeout: TIME_LIMIT })).data);
    // Thrown to the catch below, so an answer of the wrong shape ends like a failed request:
    // logged, with no banks.
    if (!answer) throw new Error('The gateway named no payment methods.');
    // Other kinds of payment come in the same answer; only 'NB' entries are kept.
    return answer.payment_methods
      .filter(({ payment_method_type }) => payment_method_type === 'NB')
      .map(({ payment_method, description }) => ({ value: payment_method, label: description }));
  } catch (error) {
    logError(error, { context: 'useSupportedBanks' });
    return [];
  }
}

/** Asks anew for each showing. */
export function useSupportedBanks(): readonly BankOption[] {
  const [banks, setBanks] = useState<readonly BankOption[]>([]);
  // `fetchBanks` catches its own errors, so no catch is needed here. `void` keeps the promise from
  // being returned to React, which takes only a cleanup function.
  useEffect(() => void fetchBanks().then(setBanks), []);
  return banks;
}
