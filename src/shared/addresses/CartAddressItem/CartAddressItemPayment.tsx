/*
 * Draws the checkout's address card with an optional band for the delivery message, and the sheet
 * in which another address is chosen, added or edited. The page owns all data; only the sheet's
 * open state lives here. Whenever the message is wanted or the pincode changes, an effect asks the
 * page to look the pincode up, and the answer comes back through `pinCodeDetails`. The card may
 * itself stand in a sheet of the page, so the way to the form closes the inner sheet, waits for
 * the outer one and then navigates.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { navigationUtil } from '@/core/navigation/navigationRef';
import { SCREEN_NAMES } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import TruckImage from '@/lumo/src/components/common/TruckImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useBottomSheetController, useThemedStyleSheet } from '@/lumo/src/hooks';
import { ADDRESS_FORM_CONSTANTS, DELIVERY_TEXT } from '@/lumo/src/utils/addressConstants';
import { AddressesSave } from '@/shared/addresses/AddressesSave';
import type { IAddressData } from '@/shared/addresses/AddressListing';
import { AddressSheet } from '@/shared/addresses/AddressSheet';
import type { PincodeDetails } from '@/stores/addresses';

import { generateStyles } from './CartAddressItem.styles';
import { CartAddressItemAppShell } from './CartAddressItemAppShell';
import { PenImage } from './icons';
import {
  type IStripActions,
  type IStripPlace,
  type IStripState,
  sheetHeight,
  STRIP_ACTIONS,
  STRIP_CONTEXT,
  useRegisteredEmail,
  withDefaults,
} from './strip';

/**
 * Lower start than the number of rows suggests: the heights before mapping are 120, 240 and 360
 * for none, one and two addresses, then 420 from three on.
 */
const EMPTY_SHEET_HEIGHT = 120;

export interface ICartAddressItemPaymentProp {
  dynamicState: IStripState & {
    /** Looks the pincode up and says when the parcel would arrive. */
    showDeliveryMsg?: boolean;
    /**
     * Only the text is read, and an empty one leaves the band out.
     */
    pinCodeDetails?: Pick<PincodeDetails, 'toastText'>;
    backgroundColor?: string;
    /** The order for this address is being made. */
    isBusy?: boolean;
  };
  staticState?: IStripPlace & { productDetails?: unknown; from?: string };
  actions?: IStripActions & {
    onAddressSelect?: (address: IAddressData) => unknown;
    /** Told that Edit was pressed. It must neither save nor select the address: the customer may still cancel. */
    onEditAddress?: (address: IAddressData, source: string) => unknown;
    /** Without a pincode, that of the last order. */
    getPinCodeDetails?: (pincode?: string) => unknown;
    /** Closes the sheet that the card stands in, before a screen opens. */
    onBuyNowBSClose?: () => unknown;
  };
}

/** The checkout's card that says where the order goes. An address edited from here is selected once it is saved. */
export function CartAddressItemPayment({ dynamicState, staticState = {}, actions = {} }: ICartAddressItemPaymentProp) {
  // The default covers undefined but not null. With `hasAddresses` set, a missing item still draws
  // the card with empty texts, while null makes the component return nothing further down.
  const { selectedAddressItem = {}, allAddresses, selectedAddressId, requiredFields = {} } = dynamicState;
  // A missing `emailRegistered` counts as true, so `hydrateUser` is called only when the page
  // explicitly says false.
  const { emailRegistered = true, showDeliveryMsg = false, pinCodeDetails, backgroundColor, isBusy } = dynamicState;
  const { navigation = navigationUtil, productDetails, from = '' } = staticState;
  const params = withDefaults(staticState.addressParams);
  // Name and pincode are taken from the list by id, not from `selectedAddressItem`. Without a
  // match the name is empty and the pincode undefined, which turns the look-up below into one for
  // the last order.
  const { firstName = '', pincode } = allAddresses?.find(({ id }) => id === selectedAddressId) ?? {};
  const styles = useThemedStyleSheet(generateStyles, { backgroundColor });
  const [isOpen, openSheet, closeSheet] = useBottomSheetController();
  useRegisteredEmail(emailRegistered, actions.hydrateUser);

  // An effect event sees the latest `actions` without being a dependency of the effect. As a
  // dependency, an `actions` object built anew on each render would start a look-up each time.
  const lookUp = useEffectEvent((asked?: string) => void actions.getPinCodeDetails?.(asked));
  useEffect(() => {
    // An empty pincode is turned into undefined, so '' and a missing pincode ask the same
    // question.
    if (showDeliveryMsg) lookUp(pincode || undefined);
  }, [showDeliveryMsg, pincode]);

  if (!selectedAddressItem || !dynamicState.hasAddresses) return null;
  // The skeleton must not replace an open sheet: this return has no `AddressSheet`, so the list
  // would vanish in the middle of a choice.
  if (dynamicState.isAppShellVisible && !isOpen) return <CartAddressItemAppShell />;
  const { deliveryAddress = '', deliveryTime = '' } = selectedAddressItem;
  // `pinCodeDetails` may still hold an earlier answer, so its text counts only while the message
  // is wanted.
  const deliveryText = showDeliveryMsg ? pinCodeDetails?.toastText : undefined;

  function open(): void {
    openSheet();
    actions.onChangeAddress?.();
  }

  // Hands over the whole address and closes at once, without waiting for the page to finish with
  // it.
  function pick(address: IAddressData): void {
    actions.onAddressSelect?.(address);
    closeSheet();
  }

  // Closes from the inside out. The returned promise settles only when the page has closed the
  // outer sheet, so a caller that awaits it can open a screen with neither sheet in the way.
  async function closeAllSheets(): Promise<void> {
    closeSheet();
    await actions.onBuyNowBSClose?.();
  }

  // `productDetails` and `from` travel along so that the form's screen still has the purchase it
  // was opened from. Navigation waits for both sheets.
  async function add(): Promise<void> {
    await closeAllSheets();
    navigation.navigate(SCREEN_NAMES.NEW_ADD_ADDRESS, {
      ...params,
      showTitle: true,
      isBottomSheet: true,
      requiredFields,
      productDetails,
      from,
    });
  }

  // While `isBusy` is set, the pen is disabled and reported as busy, so the address cannot be
  // changed under an order in the making. Closing the sheet itself calls `closeSheet` and leaves
  // the outer one open; `closeRemainingBS` gets `closeAllSheets`, which closes both.
  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        {!!deliveryText && (
          <View style={styles.band}>
            <TruckImage />
            <Typography variant="tag-regular" style={styles.bandText}>
              {deliveryText}
            </Typography>
          </View>
        )}
        <View style={styles.cardRow}>
          <View style={styles.texts}>
            <Typography
              testID="deliverTo"
              variant="body-base-bold"
            >{`${DELIVERY_TEXT}${firstName},${deliveryAddress}`}</Typography>
            <Typography
              testID="deliveryAddress"
              variant="body-base-regular"
              numberOfLines={1}
              style={styles.cardStreet}
            >
              {deliveryTime}
            </Typography>
          </View>
          <CustomPressable
            testID="editDeliveryAddress"
            accessibilityLabel="Change the delivery address"
            aria-busy={isBusy}
            disabled={isBusy}
            hitSlop={12}
            onPress={open}
          >
            <PenImage />
          </CustomPressable>
        </View>
      </View>
      <AddressSheet
        visible={isOpen}
        maxHeight={sheetHeight(EMPTY_SHEET_HEIGHT, allAddresses?.length)}
        onClose={closeSheet}
      >
        <AddressesSave
          isBottomSheet
          selectOnSave
          title={`${ADDRESS_FORM_CONSTANTS.SAVED_ADDRESS}:`}
          source={params.source}
          headerShown={params.headerShown}
          haveBackIcon={params.haveBackIcon}
          productDetails={productDetails}
          from={from}
          componentState={dynamicState}
          navigation={navigation}
          actions={{
            onDeleteAddress: actions.onDeleteAddress,
            triggerAddressAnalytics: actions.triggerAddressAnalytics,
            onEditAddressClick: actions.onEditAddress,
            handleSelectedAddress: pick,
            onClickAddAddress: add,
            closeRemainingBS: closeAllSheets,
          }}
        />
      </AddressSheet>
    </View>
  );
}

// The same array objects hang on the cart's strip, so a change to their contents would show on
// both components.
CartAddressItemPayment.context = STRIP_CONTEXT;
CartAddressItemPayment.actions = STRIP_ACTIONS;
