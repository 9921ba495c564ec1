import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { API_URL } from '@/config/apiUrl';
import { useAppConfig } from '@/config/appConfig';
import { postResource } from '@/core/http';
import { inTurn } from '@/session/changes';
import { apiErrorToastAndEvent } from '@/utils/errors/apiErrorToastAndEvent';

import { setDefaultAddress, useAddressStore } from '../addresses';

export const findAddress = <Address extends { readonly id?: unknown }>(
  addresses: readonly Address[] | undefined,
  id: unknown,
): Address | undefined => addresses?.find((address) => address.id === id);

/** In milliseconds. A pick waits in the same queue, or the two could arrive in the wrong order. */
const PATIENCE = 10_000;

/** Whether the back end has taken the address. Null when the call failed. */
async function registerAddress(addressId: string): Promise<boolean | null> {
  try {
    const send = () => postResource(API_URL.DEFAULT_ADDRESS, { addressId }, { timeout: PATIENCE });
    const answer = await inTurn('addresses', send);
    return answer ? answer.status === true : null;
  } catch (error) {
    apiErrorToastAndEvent({ error });
    return null;
  }
}

const paymentAddress = (selectedAddressId: string | null) => ({
  selectedAddressId: selectedAddressId || null,
  isSetAddressForPaymentSuccess: Boolean(selectedAddressId),
});

/** The address that the back end knows the payment to be for. */
export function useSelectAddressForPayment() {
  const defaultId = useAddressStore((book) => book.selectedAddressId);
  const [state, setState] = useState(paymentAddress(defaultId));
  const [followedId, setFollowedId] = useState(defaultId);
  if (defaultId !== followedId) {
    setFollowedId(defaultId);
    if (defaultId) setState(paymentAddress(defaultId));
  }
  const lastAsked = useRef('');

  async function setAddressForPayment(addressId: string | null): Promise<void> {
    lastAsked.current = addressId ?? '';
    setState((held) => ({ ...held, isSetAddressForPaymentSuccess: false }));
    if (!addressId) return;
    const isTaken = await registerAddress(addressId);
    if (isTaken === null || lastAsked.current !== addressId) return;
    setState({ selectedAddressId: addressId, isSetAddressForPaymentSuccess: isTaken });
  }

  return [state, { setAddressForPayment }] as const;
}

/** What the address strips show: the first text after the customer's name, the second beneath it. */
export interface ISelectedAddressItem {
  deliveryAddress: string;
  deliveryTime: string;
}

type Place = Readonly<Partial<Record<'pincode' | 'address' | 'city' | 'state', string>>>;

const describeAddress = ({ pincode = '', address = '', city = '', state = '' }: Place = {}): ISelectedAddressItem => ({
  deliveryAddress: ` ${pincode}`,
  deliveryTime: [address, city, state].join(', '),
});

/** The address that parcels go to. Some back ends want to be told of it again for the payment. */
export function useSelectAddress({ addressId = '', shouldSetAddressId = true } = {}) {
  const isRegistering = Boolean(useAppConfig()?.setAddressCallEnabled);
  const addresses = useAddressStore((book) => book.addresses?.address);
  const selectedAddressId = useAddressStore((book) => book.selectedAddressId);
  const [{ isSetAddressForPaymentSuccess }, { setAddressForPayment }] = useSelectAddressForPayment();

  function select(id: string | null): void {
    if (isRegistering) void setAddressForPayment(id);
  }

  const selectGiven = useEffectEvent(() => {
    if (shouldSetAddressId && addressId) select(addressId);
  });
  useEffect(() => selectGiven(), []);

  const selectUnlisted = useEffectEvent(select);
  useEffect(() => {
    if (!shouldSetAddressId || !addresses?.length) return;
    if (!selectedAddressId || !findAddress(addresses, selectedAddressId)) selectUnlisted(selectedAddressId);
  }, [addresses, selectedAddressId, shouldSetAddressId]);

  async function handleSelectAddress({ id = '' }: { readonly id?: string }): Promise<void> {
    select(id);
    // A new one has no id yet, and is selected as it is added.
    if (id) await setDefaultAddress(id);
  }

  return {
    selectedAddressItem: addresses?.length ? describeAddress(findAddress(addresses, selectedAddressId)) : null,
    selectedAddressId,
    handleSelectAddress,
    setAddressForPayment,
    isPaymentAddressSet: !isRegistering || isSetAddressForPaymentSuccess,
  };
}
