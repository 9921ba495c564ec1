/*
 * Connects the address card of the payment page to the stores. The address book, the selection and
 * the payment state go in as `dynamicState`, and what the customer does comes back through
 * `actions`, so nothing is kept here.
 */
import { fetchUser } from '@/session/user';
import { CartAddressItemPayment, type IAddressParams } from '@/shared/addresses/CartAddressItem';
import { useIsOrderBeingPaid } from '@/shared/payments/engine';
import { useAddress } from '@/stores/addresses';
import { useFetchAddressAndStates, useSelectAddress } from '@/stores/checkout';

/**
 * A default only: `addressParams` is spread after it, so a caller's own `source` replaces it.
 */
const SOURCE = 'Checkout_Payment';

/** Where the order goes, and the way to another address. */
export function DeliveryAddress({ addressParams }: { addressParams?: IAddressParams }) {
  const [
    { allAddresses, requiredFields, emailRegistered, hasAddresses },
    { onDeleteAddress, triggerAddressAnalytics },
  ] = useAddress();
  const { selectedAddressId, selectedAddressItem, handleSelectAddress } = useSelectAddress();
  // A login that lapses on the page empties the book.
  useFetchAddressAndStates({ fetchAddress: true });
  // `useIsOrderBeingPaid` is called inside the JSX, so an early return above this line would
  // change the order of hooks.
  return (
    <CartAddressItemPayment
      dynamicState={{
        allAddresses,
        requiredFields,
        emailRegistered,
        hasAddresses,
        selectedAddressId,
        selectedAddressItem,
        isBusy: useIsOrderBeingPaid(),
      }}
      staticState={{ addressParams: { source: SOURCE, ...addressParams } }}
      actions={{
        onAddressSelect: handleSelectAddress,
        onDeleteAddress,
        triggerAddressAnalytics,
        hydrateUser: fetchUser,
      }}
    />
  );
}
