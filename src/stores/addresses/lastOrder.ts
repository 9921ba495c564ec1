import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { useAddressStore } from './useAddressStore';

const LAST_ORDER_PINCODE = 'lastOrderPincode';

/** For an order that has just been placed: it goes to the address that the back end knows. */
export function keepOrderPincode(): void {
  const { addresses, selectedAddressId } = useAddressStore.getState();
  const pincode = addresses?.address.find(({ id }) => id === selectedAddressId)?.pincode;
  if (pincode) void ProtectedStorageAsync.setItem(LAST_ORDER_PINCODE, pincode);
}

export const readOrderPincode = (): Promise<string> => ProtectedStorageAsync.getItem(LAST_ORDER_PINCODE);
export const forgetOrderPincode = (): Promise<unknown> => ProtectedStorageAsync.removeItem(LAST_ORDER_PINCODE);
