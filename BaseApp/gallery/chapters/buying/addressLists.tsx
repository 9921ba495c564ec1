import { useState } from 'react';

import { useAppConfig } from '@/config/appConfig';
import { record } from '@/core/shape';
import Button from '@/lumo/src/components/common/Button';
import { useBottomSheetController } from '@/lumo/src/hooks';
import { MY_PROFILE_SOURCE } from '@/lumo/src/utils/addressConstants';
import { AddressesSave } from '@/shared/addresses/AddressesSave';
import { AddressForm, type IAddAddress } from '@/shared/addresses/AddressForm';
import { CartAddressItem, CartAddressItemAppShell, CartAddressItemPayment } from '@/shared/addresses/CartAddressItem';
import { CartAddressListing } from '@/shared/addresses/CartAddressListing';
import { GokwikAddressModal } from '@/shared/addresses/GokwikAddressModal';
import { type AddressRecord, addressRecord } from '@/stores/addresses';

import type { IChapter } from '../../types';
import { ADDRESSES, useSampleBook } from './addressBooks';

const SEVEN = [
  ...ADDRESSES,
  ...[3, 4, 5, 6, 7].map((place) => ({ ...ADDRESSES[0], id: String(place), address: `${place} Link Road` })),
];

const editScreenParams = record({ addressDetail: addressRecord });

/** A sample book whose addresses are added and edited in the sheet form, in place of the real screen. */
function useBookWithForm(atFirst?: readonly AddressRecord[]) {
  const { dynamicState: book, actions } = useSampleBook(atFirst);
  const [form, setForm] = useState<{ address?: AddressRecord }>();
  const selected = book.allAddresses.find(({ id }) => id === book.selectedAddressId) ?? {};
  const closeForm = () => setForm(undefined);
  const saveBy = (save: (address: AddressRecord) => void) => (address: AddressRecord) => {
    save(address);
    closeForm();
  };
  const formProps: IAddAddress = {
    ...book,
    isVisible: !!form,
    address: form?.address,
    states: book.allStates,
    actions: {
      getPinCodeDetails: actions.getPinCodeDetails,
      onAddAddress: saveBy(actions.onAddNewAddress),
      onEditAddress: saveBy(actions.onEditAddress),
      onClose: closeForm,
    },
  };
  return {
    book: {
      ...book,
      hasAddresses: true,
      selectedAddressItem: {
        deliveryAddress: ` ${selected.pincode}`,
        deliveryTime: [selected.address, selected.city, selected.state].join(', '),
      },
    },
    actions,
    formProps,
    openForm: (address?: AddressRecord) => setForm({ address }),
    navigation: {
      navigate: (_: string, params: object) => setForm({ address: editScreenParams(params)?.addressDetail }),
    },
  };
}

function Strip() {
  const { book, actions, navigation, formProps } = useBookWithForm(SEVEN);
  return (
    <>
      <CartAddressItem
        dynamicState={book}
        staticState={{ navigation }}
        actions={{ setDefaultAddress: (id) => actions.onAddressSelect({ id }) }}
        deliveryMsg="Delivery in 2 to 4 days"
      />
      <AddressForm {...formProps} />
    </>
  );
}

function Card() {
  const { book, actions, navigation, formProps } = useBookWithForm();
  return (
    <>
      <CartAddressItemPayment
        dynamicState={{ ...book, showDeliveryMsg: true }}
        staticState={{ navigation }}
        actions={actions}
      />
      <AddressForm {...formProps} />
    </>
  );
}

function InTheProfile() {
  const { book, actions, navigation, formProps, openForm } = useBookWithForm();
  return (
    <>
      <AddressesSave
        source={MY_PROFILE_SOURCE}
        componentState={book}
        navigation={navigation}
        actions={{ onDeleteAddress: actions.onDeleteAddress, onClickAddAddress: () => openForm() }}
      />
      <AddressForm {...formProps} />
    </>
  );
}

function Listing() {
  const { book, actions, formProps, openForm } = useBookWithForm();
  const [isVisible, open, close] = useBottomSheetController();
  return (
    <>
      <Button size="md" variant="secondary" onPress={open}>
        Choose an address
      </Button>
      <CartAddressListing
        isVisible={isVisible}
        data={book.allAddresses}
        selectedAddressId={book.selectedAddressId}
        actions={{
          onAddressSelect: actions.onAddressSelect,
          onEdit: openForm,
          addNewAddress: openForm,
          onClose: close,
        }}
        {...(formProps.address ? { editAddressProps: formProps } : { addAddressProps: formProps })}
      />
    </>
  );
}

function PartnersSheet() {
  const { book, actions, formProps, openForm } = useBookWithForm();
  const [isVisible, open, close] = useBottomSheetController();
  const goKwikAddressesIcon = useAppConfig()?.goKwikAddressesConfig?.goKwikAddressesIcon;
  return (
    <>
      <Button size="md" variant="secondary" onPress={open}>
        The partner’s addresses
      </Button>
      <GokwikAddressModal
        state={{
          ...book,
          showGokwikAddressBS: isVisible && !formProps.isVisible,
          goKwikAddressesIcon,
          deliveryText: 'Delivery in 2 to 4 days',
        }}
        actions={{
          onAddressSelect: actions.onAddressSelect,
          onEditAddress: openForm,
          onAddNewAddress: openForm,
          onSaveAddress: close,
          closeGokwikAddressBS: close,
          onBackButtonPress: close,
        }}
      />
      <AddressForm {...formProps} />
    </>
  );
}

export const addressLists: IChapter = {
  title: 'Address lists',
  samples: [
    { title: 'CartAddressItem', Component: Strip },
    { title: 'CartAddressItemPayment', Component: Card },
    { title: 'CartAddressItemAppShell', Component: CartAddressItemAppShell },
    { title: 'CartAddressListing', Component: Listing },
    { title: 'GokwikAddressModal', Component: PartnersSheet },
    { title: 'AddressesSave in the profile', Component: InTheProfile },
  ],
};
