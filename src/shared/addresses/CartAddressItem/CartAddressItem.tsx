/*
 * Draws the cart's delivery strip and, in a sheet over it, the list of saved addresses. The page
 * owns the address data and passes it down in `dynamicState`; the component itself keeps only
 * whether the sheet is open. Opening the sheet is reported to the page, choosing an address hands
 * its id over and closes the sheet, and adding one closes the sheet and moves on to the form's
 * screen. Defaults, sheet height and the e-mail effect come from `./strip`.
 */
import { View } from 'react-native';

import { navigationUtil } from '@/core/navigation/navigationRef';
import { SCREEN_NAMES } from '@/core/navigation/screenNames';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import DownArrow from '@/lumo/src/components/common/DownArrow';
import Typography from '@/lumo/src/components/common/Typography';
import { useBottomSheetController, useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { AddressesSave } from '@/shared/addresses/AddressesSave';
import type { IAddressData } from '@/shared/addresses/AddressListing';
import { AddressSheet } from '@/shared/addresses/AddressSheet';

import { generateStyles } from './CartAddressItem.styles';
import { CartAddressItemAppShell } from './CartAddressItemAppShell';
import { LocationIcon } from './icons';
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
 * Height without addresses, before it is mapped to the screen. Each address adds 120 until the
 * fixed height takes over at three: 150, 270, 390, then 420.
 */
const EMPTY_SHEET_HEIGHT = 150;

export interface ICartAddressItemProp {
  dynamicState: IStripState;
  staticState?: IStripPlace;
  /**
   * Gets the id alone, not the whole address. Its result is not awaited.
   */
  actions?: IStripActions & { setDefaultAddress?: (addressId: string) => unknown };
  /** When the parcel would arrive. */
  deliveryMsg?: string;
}

/** The strip above the cart that says where the order goes. A press on it brings up the saved addresses. */
export function CartAddressItem({ dynamicState, staticState = {}, actions = {}, deliveryMsg }: ICartAddressItemProp) {
  const { selectedAddressItem, allAddresses, requiredFields = {}, emailRegistered = false } = dynamicState;
  const { navigation = navigationUtil } = staticState;
  const params = withDefaults(staticState.addressParams);
  const styles = useThemedStyleSheet(generateStyles);
  const { CART_DELIVER_TEXT } = useLocalisationContext();
  const [isOpen, openSheet, closeSheet] = useBottomSheetController();
  // Has to stay above the early returns, since hooks must run in the same order on every render. A
  // missing `emailRegistered` counts as false here, so `hydrateUser` is then called on mount.
  useRegisteredEmail(emailRegistered, actions.hydrateUser);

  if (!selectedAddressItem || !dynamicState.hasAddresses) return null;
  // An open sheet wins over the skeleton. This return leaves `AddressSheet` out, so without the
  // test on `isOpen` a reload of the page would take the list away while the customer is using it.
  if (dynamicState.isAppShellVisible && !isOpen) return <CartAddressItemAppShell />;
  const { deliveryAddress = '', deliveryTime = '' } = selectedAddressItem;

  function open(): void {
    openSheet();
    actions.onChangeAddress?.();
  }

  // An address without an id cannot become the default, but the sheet closes all the same.
  function pick({ id }: IAddressData): void {
    if (id) actions.setDefaultAddress?.(id);
    closeSheet();
  }

  // The sheet is closed before the screen changes; otherwise `isOpen` would stay true behind the
  // form. `showTitle` and `requiredFields` come on top of the address parameters.
  function add(): void {
    closeSheet();
    navigation.navigate(SCREEN_NAMES.NEW_ADD_ADDRESS, { ...params, showTitle: true, requiredFields });
  }

  return (
    <>
      <CustomPressable accessibilityHint="Changes the delivery address" style={styles.strip} onPress={open}>
        <LocationIcon />
        <View style={styles.texts}>
          <View style={styles.firstLine}>
            <Typography testID="deliveryPincode" variant="body-base-bold" style={styles.pincode}>
              {CART_DELIVER_TEXT + deliveryAddress}
            </Typography>
            <Typography testID="deliveryAddressText" variant="body-base-light" numberOfLines={1} style={styles.street}>
              {/* A browser drops a plain blank at the start of a cut line. */}
              {`\u00A0- ${deliveryTime}`}
            </Typography>
          </View>
          {!!deliveryMsg && (
            <Typography testID="deliveryStrip" variant="tag-regular" style={styles.message}>
              {deliveryMsg}
            </Typography>
          )}
        </View>
        <DownArrow />
      </CustomPressable>
      <AddressSheet
        visible={isOpen}
        maxHeight={sheetHeight(EMPTY_SHEET_HEIGHT, allAddresses?.length)}
        onClose={closeSheet}
      >
        <AddressesSave
          isBottomSheet
          source={params.source}
          headerShown={params.headerShown}
          haveBackIcon={params.haveBackIcon}
          componentState={dynamicState}
          navigation={navigation}
          actions={{
            onDeleteAddress: actions.onDeleteAddress,
            triggerAddressAnalytics: actions.triggerAddressAnalytics,
            handleSelectedAddress: pick,
            onClickAddAddress: add,
            closeRemainingBS: closeSheet,
          }}
        />
      </AddressSheet>
    </>
  );
}

// Lists of names, not values, set on the function itself so that they can be read without
// rendering it.
CartAddressItem.context = STRIP_CONTEXT;
CartAddressItem.actions = STRIP_ACTIONS;
