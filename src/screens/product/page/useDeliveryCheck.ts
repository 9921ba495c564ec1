import { useRef, useState } from 'react';

import { type PincodeDetails, useDeliveryEstimate } from '@/stores/addresses';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

/** When the product would arrive at the pincode that the customer has asked about. */
export function useDeliveryCheck() {
  const { pinCodeDetails, getPinCodeDetails } = useDeliveryEstimate();
  /** An answer without data leaves the last estimate in place, which is that of another pincode. */
  const [outdated, setOutdated] = useState<PincodeDetails>();
  /** The one that is being checked or on show. */
  const asked = useRef('');

  function onPincodeSubmit(pincode: string): void {
    // One press both ends the editing and submits.
    if (!pincode || pincode === asked.current) return;
    asked.current = pincode;
    void getPinCodeDetails(pincode, (error) => {
      asked.current = '';
      setOutdated(pinCodeDetails);
      apiErrorToastAndEvent({ error, showToast: true });
    });
  }

  const deliveryData = pinCodeDetails.pincode && pinCodeDetails !== outdated ? pinCodeDetails : undefined;
  return {
    context: { deliveryData, pincodeStatus: deliveryData?.pincodeBox },
    currentPincode: deliveryData?.pincode ?? '',
    onPincodeSubmit,
  };
}
