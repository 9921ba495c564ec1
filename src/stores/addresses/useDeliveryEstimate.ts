import { useRef, useState } from 'react';

import { analytics, EVENT_MAP } from '@/utils/analytics';

import { type PincodeDetails, pincodeDetails } from './addressRecord';
import { requestPincode } from './addressRequests';
import { readOrderPincode } from './lastOrder';

/** Until a lookup has succeeded. */
const NOTHING: PincodeDetails = {};

const NO_DETAILS = 'We could not check this pincode.';

/** An answer without data has no `details`, which leaves the last ones in place. */
async function lookUp(asked?: string): Promise<{ details?: PincodeDetails; error?: unknown }> {
  const pincode = asked || (await readOrderPincode());
  try {
    const { data, message } = await requestPincode(pincode);
    const details = pincodeDetails(data);
    return details ? { details: { ...details, pincode } } : { error: new Error(message || NO_DETAILS) };
  } catch (error) {
    return { details: NOTHING, error };
  }
}

/** Where a pincode lies and how long a parcel takes. Only the last question gets its answer. */
export function useDeliveryEstimate() {
  const [pinCodeDetails, setPinCodeDetails] = useState(NOTHING);
  const [isDataLoading, setIsDataLoading] = useState(false);
  const lastQuestion = useRef(0);

  /** Without a pincode, that of the last order. A failure is told to nobody but `onFailure`. */
  async function getPinCodeDetails(pincode?: string, onFailure?: (error: unknown) => void): Promise<void> {
    lastQuestion.current += 1;
    const question = lastQuestion.current;
    setIsDataLoading(true);
    const { details, error } = await lookUp(pincode);
    if (question !== lastQuestion.current) return;
    setIsDataLoading(false);
    if (error) onFailure?.(error);
    if (!details) return;
    setPinCodeDetails(details);
    if (details === NOTHING) return;
    const { pincodeAnalytics: type, city, msg } = details;
    analytics.trigger(EVENT_MAP.DELIVERY_TOAST, { type, city, msg });
  }

  return { pinCodeDetails, isDataLoading, getPinCodeDetails };
}
