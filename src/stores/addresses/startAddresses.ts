import { whenCustomerLeaves } from '@/session/customer';

import { forgetOrderPincode } from './lastOrder';
import { useAddressStore } from './useAddressStore';

/** Called at start. */
export function startAddresses(): void {
  whenCustomerLeaves(useAddressStore.getState().resetAddressData);
  whenCustomerLeaves(forgetOrderPincode);
}
