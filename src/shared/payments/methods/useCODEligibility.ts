import { useEffect, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import { anything, filledText, flag, needed, orElse, record } from '@/core/shape';
import { useAddressStore } from '@/stores/addresses';
import { useCart } from '@/stores/cart';
import { findAddress } from '@/stores/checkout';
import { analytics, EVENT_MAP } from '@/utils/analytics';

/** Without a word on paying in part it is no answer, and its `hide` counts for nothing. */
export const codAnswer = record({
  hide: orElse(flag, false),
  reason: filledText,
  risk_flag: anything,
  score: anything,
  partialCod: needed(record({ hide: flag })),
});

/** In milliseconds. Nobody can pay cash meanwhile, and without an answer everybody may. */
const PATIENCE = 10_000;

const API_FAILED = 'API Failed!';
const UNDECIDED = { hideCod: true, hidePartialCod: true, CODStatus: '' };
const UNCHECKED = { hideCod: false, hidePartialCod: true, CODStatus: 'COD not enabled' };
const FAILED = { hideCod: false, hidePartialCod: true, CODStatus: API_FAILED };

/** Nothing when it can't be had. */
async function fetchCodEligibility(addressId: string) {
  try {
    const { isError, data } = await fetchResource(`${API_URL.COD_ELIGIBLE}=${encodeURIComponent(addressId)}`, {
      timeout: PATIENCE,
    });
    const answer = isError ? undefined : codAnswer(data);
    if (!answer) throw new Error('No cash-on-delivery eligibility in the answer');
    return answer;
  } catch (error) {
    logError(error, { context: 'fetchCodEligibility' });
    return undefined;
  }
}

interface ICodQuestion {
  selectedAddressId?: string | null;
  /** The payment page's switch. Off, everybody may pay cash; unknown, nobody. */
  checkForCODEligibility?: boolean;
}

/** Whether a parcel to this address may be paid at the door, wholly or in part. */
export function useCODEligibility({ selectedAddressId, checkForCODEligibility }: ICodQuestion) {
  const isNothingToPay = useCart().state.pricing.discountedPrice === 0;
  // An edit can move an address to another town, and leaves it its id.
  const pincode = useAddressStore((book) => findAddress(book.addresses?.address, selectedAddressId)?.pincode);
  const parcel = `${selectedAddressId}/${pincode}`;
  const [verdict, setVerdict] = useState<{ parcel: string; decision: typeof UNDECIDED }>();
  // Until another address has its own, the rows that the customer sees stay where they are.
  const decision = selectedAddressId ? verdict?.decision : undefined;

  useEffect(() => {
    if (!checkForCODEligibility || !selectedAddressId || isNothingToPay) return undefined;
    let isWanted = true;
    const setDecision = (found: typeof UNDECIDED) => setVerdict({ parcel, decision: found });
    void fetchCodEligibility(selectedAddressId).then((answer) => {
      if (!isWanted) return;
      if (!answer) return setDecision(FAILED);
      const { hide, reason, risk_flag, score, partialCod } = answer;
      setDecision({ hideCod: hide, hidePartialCod: partialCod.hide ?? true, CODStatus: reason ?? API_FAILED });
      analytics.push({ codBlocked: hide });
      analytics.trigger(EVENT_MAP.COD_ELIGIBILITY, { reason, risk_flag, score, hide });
    });
    return () => void (isWanted = false);
  }, [checkForCODEligibility, selectedAddressId, parcel, isNothingToPay]);

  return {
    state: {
      ...(checkForCODEligibility === false ? UNCHECKED : (decision ?? UNDECIDED)),
      hasCodEligibilityCallBeenMade: !checkForCODEligibility || decision !== undefined,
      /** The rest is what held for the last address. */
      isCodUnsure: checkForCODEligibility === true && verdict?.parcel !== parcel,
    },
  };
}
