import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { navigationUtil } from '@/core/navigation/navigationRef';
import type { ParamsOf } from '@/core/navigation/routeParams';
import { SCREEN_NAMES } from '@/core/navigation/screenNames';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { ADDRESS_ACTION_LABELS, ADDRESS_FORM_CONSTANTS as FORM } from '@/lumo/src/utils/addressConstants';
import { AddressesBottomSheet } from '@/shared/addresses/AddressesBottomSheet';
import { AddressListing, type IAddressData, isProfileSource } from '@/shared/addresses/AddressListing';
import type { AddressRecord, IAddressEvent, IRequiredFields } from '@/stores/addresses';

import { AddNewAddressButton } from './AddNewAddressButton';
import { generateStyles } from './AddressesSave.styles';
import { AddressHeader } from './AddressHeader';

export interface IAddressNavigation {
  navigate: (screen: 'AddNewAddress', params: NonNullable<ParamsOf<'AddNewAddress'>>) => void;
}

export interface IAddressesSaveProps {
  isBottomSheet?: boolean;
  title?: string;
  subTitle?: string;
  showBackIcon?: boolean;
  source?: string;
  componentState?: {
    allAddresses?: readonly AddressRecord[];
    selectedAddressId?: string | null;
    requiredFields?: IRequiredFields;
  };
  actions: {
    handleSelectedAddress?: (address: IAddressData) => unknown;
    onDeleteAddress?: (address: IAddressData, source: string) => unknown;
    onClickAddAddress?: () => unknown;
    onEditAddressClick?: (address: IAddressData, source: string) => unknown;
    triggerAddressAnalytics?: (data: IAddressEvent, source: string, isEdit: boolean) => void;
    /** Closes the sheets around the block. The edit screen waits for it. */
    closeRemainingBS?: () => unknown;
  };
  navigation?: IAddressNavigation;

  // For the edit screen.
  headerShown?: boolean;
  haveBackIcon?: boolean;
  productDetails?: unknown;
  from?: string;
  /** Parcels go to an edited address once it is saved. */
  selectOnSave?: boolean;
}

/** The saved addresses with the add button, in a sheet or as a page. Edit changes nothing: it opens the edit screen. */
export function AddressesSave({
  isBottomSheet = false,
  title = FORM.SAVED_ADDRESS,
  subTitle,
  showBackIcon = false,
  source = '',
  componentState = {},
  actions,
  navigation = navigationUtil,
  headerShown = true,
  haveBackIcon = true,
  productDetails,
  from = '',
  selectOnSave = false,
}: IAddressesSaveProps) {
  const { allAddresses, selectedAddressId, requiredFields = {} } = componentState;
  const styles = useThemedStyleSheet(generateStyles);
  const [addressToDelete, setAddressToDelete] = useState<IAddressData>();

  async function edit(address: IAddressData): Promise<void> {
    actions.onEditAddressClick?.(address, source);
    actions.triggerAddressAnalytics?.({ address, editAddressClick: true }, source, true);
    await actions.closeRemainingBS?.();
    navigation.navigate(SCREEN_NAMES.NEW_ADD_ADDRESS, {
      addressDetail: address,
      onEdit: true,
      headerTitle: FORM.EDIT_ADDRESS,
      requiredFields,
      source,
      headerShown,
      haveBackIcon,
      isBottomSheet,
      productDetails,
      from,
      selectOnSave,
    });
  }

  return (
    <View style={styles.block}>
      {isBottomSheet && (
        <AddressHeader isBottomSheet title={title} subTitle={subTitle} icon={showBackIcon ? FORM.BACK_ICON : ''} />
      )}
      <ScrollView persistentScrollbar>
        <View style={[styles.panel, !isBottomSheet && styles.pagePanel]}>
          <AddressListing
            data={allAddresses}
            selectedAddressId={selectedAddressId}
            source={source}
            state={{ isBottomSheet }}
            actions={{
              onAddressSelect: isProfileSource(source) ? undefined : actions.handleSelectedAddress,
              onEdit: edit,
              onDelete: setAddressToDelete,
            }}
          />
        </View>
      </ScrollView>
      <AddNewAddressButton
        btnLabel={ADDRESS_ACTION_LABELS.ADD_A_NEW_ADDRESS}
        showIcon
        source={source}
        actions={{ onClick: actions.onClickAddAddress }}
      />
      <AddressesBottomSheet
        states={{
          isVisible: !!addressToDelete,
          title: FORM.DELETE_TITLE,
          acceptLabel: ADDRESS_ACTION_LABELS.DELETE,
          cancelLabel: ADDRESS_ACTION_LABELS.NO,
        }}
        actions={{
          handleOnAccept: () => addressToDelete && actions.onDeleteAddress?.(addressToDelete, source),
          onCloseBS: () => setAddressToDelete(undefined),
        }}
      />
    </View>
  );
}
