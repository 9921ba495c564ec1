import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { useIsScreenInFront } from '@/lumo/src/components/common/AppModal';
import { useBackKey } from '@/navigation/useBackKey';
import type { IAddressData } from '@/shared/addresses/AddressListing';
import { type AddressRecord, useAddress } from '@/stores/addresses';
import { analytics, EVENT_MAP, pushToDataLayer } from '@/utils/analytics';

import { GokwikAddressModal } from './GokwikAddressModal';

const source = 'Gokwik Bottom Sheet';
/** Lets the event leave before the next screen's own. */
const FORM_DELAY = 10;

export interface IGokwikAddressModalWrapperProps {
  navigateToPayment?: () => void;
  /** Opens the form, filled with the address if there is one. */
  navigateToAddress?: (address?: AddressRecord) => void;
  setShowGokwikAddressBS?: (isShown: false) => void;
}

function reportSeen(addresses: readonly AddressRecord[], emailRegistered: boolean): void {
  pushToDataLayer({
    gokwikAddressesAvailable: true,
    gokwikAddressesCount: addresses.length,
    gokwikEmailExists: addresses.some(({ email }) => email),
  });
  analytics.trigger(EVENT_MAP.ADDRESS_SEEN, { source, existingAddress: 0, emailField: !emailRegistered });
}

/** Offers a customer without an address those that the checkout partner knows. It is open while it is mounted. */
export function GokwikAddressModalWrapper({
  navigateToPayment,
  navigateToAddress,
  setShowGokwikAddressBS,
}: IGokwikAddressModalWrapperProps) {
  const [{ allAddresses, hasAddresses, emailRegistered, pinCodeDetails }, book] = useAddress();
  const goKwikAddressesIcon = useAppConfig()?.goKwikAddressesConfig?.goKwikAddressesIcon;
  const isInFront = useIsScreenInFront();
  const [pick, setPick] = useState<{ address: AddressRecord; among: readonly AddressRecord[] }>();
  const [isLoading, setIsLoading] = useState(false);
  const hasMovedOn = useRef(false);
  const formTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const chosen = pick?.among === allAddresses ? pick.address : allAddresses[0];
  const pincode = chosen?.pincode;
  const hide = () => setShowGokwikAddressBS?.(false);

  const lookUp = useEffectEvent((asked: string) => void book.getPinCodeDetails(asked));
  useEffect(() => {
    if (pincode) lookUp(pincode);
  }, [pincode]);

  useEffect(() => {
    if (!hasAddresses && allAddresses.length > 0) reportSeen(allAddresses, emailRegistered);
  }, [allAddresses, hasAddresses, emailRegistered]);

  const moveOn = useEffectEvent(() => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    // An address that was saved in the form above this screen: the form leads on by itself.
    if (isInFront) navigateToPayment?.();
    hide();
  });
  useEffect(() => {
    if (hasAddresses) moveOn();
  }, [hasAddresses]);

  // Until the sheet has come up. From then on Android tells the sheet alone of the back button.
  useBackKey(hide);

  useEffect(() => () => clearTimeout(formTimer.current), []);

  function onAddressSelect(address: IAddressData): void {
    setPick({ address, among: allAddresses });
    analytics.trigger(EVENT_MAP.ADDRESS_SELECTED, { address, source });
  }

  function onEditAddress(address: IAddressData): void {
    analytics.trigger(EVENT_MAP.ADDRESS_EDIT, {
      address,
      emailRegistered,
      noOfAddresses: allAddresses.length,
      source,
      street: address.address,
    });
    navigateToAddress?.(address);
  }

  function onAddNewAddress(): void {
    analytics.trigger(EVENT_MAP.ADD_ADDRESS_CLICKED, { source });
    clearTimeout(formTimer.current);
    formTimer.current = setTimeout(() => navigateToAddress?.(), FORM_DELAY);
  }

  async function onSaveAddress(): Promise<void> {
    // An order needs an e-mail, which the form asks for.
    if (!chosen || !(chosen.email || emailRegistered)) return navigateToAddress?.(chosen);
    setIsLoading(true);
    await book.onAddNewAddress(chosen, source);
    setIsLoading(false);
  }

  function closeGokwikAddressBS(): void {
    navigateToAddress?.();
    hide();
  }

  return (
    <GokwikAddressModal
      state={{
        showGokwikAddressBS: true,
        allAddresses,
        selectedAddressId: chosen?.id || chosen?.aid,
        source,
        goKwikAddressesIcon,
        deliveryText: pinCodeDetails.pincode === pincode ? pinCodeDetails.toastText : undefined,
        isLoading,
      }}
      actions={{
        onAddressSelect,
        onEditAddress,
        onAddNewAddress,
        onSaveAddress,
        closeGokwikAddressBS,
        onBackButtonPress: hide,
      }}
    />
  );
}
