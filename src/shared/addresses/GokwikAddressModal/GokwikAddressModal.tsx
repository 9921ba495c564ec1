/*
 * Draws a sheet of addresses with a partner's description, label and logo, and a footer to add an
 * address or proceed. It has no state of its own: what it shows comes from `state`, and presses go
 * out through `actions`. Proceed passes no address along, so the owner has to remember the one
 * last reported by `onAddressSelect` and mark it through `selectedAddressId`. While the owner
 * saves, it sets `isLoading`, and the footer shows a spinner instead of its buttons.
 */
import { noop } from 'es-toolkit';
import { ActivityIndicator, ScrollView, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import { TruckIcon } from '@/lumo/src/components/common/TruckIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { ADDRESS_ACTION_LABELS } from '@/lumo/src/utils/addressConstants';
import { AddressListing, type IAddressData } from '@/shared/addresses/AddressListing';
import { AddressSheet } from '@/shared/addresses/AddressSheet';
import type { AddressRecord } from '@/stores/addresses';

import { generateStyles } from './GokwikAddressModal.styles';

interface IGokwikAddressModalProps {
  state: {
    /**
     * Left out, it counts as false and the sheet stays closed.
     */
    showGokwikAddressBS?: boolean;
    allAddresses?: readonly AddressRecord[];
    selectedAddressId?: string;
    source?: string;
    /**
     * All parts are optional. Without an icon, or with an empty one, the logo is left out.
     */
    goKwikAddressesIcon?: { icon?: string; label?: string; description?: string };
    deliveryText?: string;
    /** The chosen address is being saved. */
    isLoading?: boolean;
  };
  actions?: {
    /**
     * Called when the sheet closes by other means than the back button, which has its own callback
     * below, so the owner can lead the customer to different places.
     */
    closeGokwikAddressBS?: () => void;
    onBackButtonPress?: () => void;
    onAddressSelect?: (address: IAddressData) => void;
    onEditAddress?: (address: IAddressData) => void;
    onDeleteAddress?: (address: IAddressData) => void;
    onAddNewAddress?: () => void;
    /**
     * The result is dropped, so the owner has to handle a failed save itself and show its progress
     * through `isLoading`.
     */
    onSaveAddress?: () => unknown;
  };
}

export function GokwikAddressModal({ state, actions = {} }: IGokwikAddressModalProps) {
  // The default covers undefined, so the sheet can be drawn before the partner's details are
  // there. It does not cover null.
  const { showGokwikAddressBS = false, goKwikAddressesIcon: partner = {} } = state;
  // `AddressSheet` thus gets a function for both ways out, even when the caller gives none.
  const { closeGokwikAddressBS = noop, onBackButtonPress = noop } = actions;
  const styles = useThemedStyleSheet(generateStyles);
  // The sheet takes at most 60% of the window's height, for example 480 of 800.
  const { window } = useTheme().DIMENSION;

  // The partner's line and the footer stand outside the `ScrollView`, so they stay in view however
  // long the list is. The list knows its callbacks as `onEdit` and `onDelete`, hence the renaming.
  // Replacing both buttons while `isLoading` is set keeps a second press on Proceed from starting
  // another save.
  return (
    <AddressSheet
      visible={showGokwikAddressBS}
      maxHeight={window.height * 0.6}
      onClose={closeGokwikAddressBS}
      onBackButtonPress={onBackButtonPress}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Typography role="heading" variant="heading-sm-bold">
          Saved Addresses:
        </Typography>
        <Typography variant="tag-regular" style={styles.quiet}>
          {partner.description}
        </Typography>
        <View style={styles.row}>
          <TruckIcon />
          <Typography variant="tag-regular" style={styles.deliveryText}>
            {state.deliveryText}
          </Typography>
        </View>
        <AddressListing
          data={state.allAddresses}
          selectedAddressId={state.selectedAddressId}
          source={state.source}
          state={{ isBottomSheet: true }}
          actions={{
            onAddressSelect: actions.onAddressSelect,
            onEdit: actions.onEditAddress,
            onDelete: actions.onDeleteAddress,
          }}
        />
      </ScrollView>
      <View style={[styles.row, styles.partner]}>
        <Typography variant="x-small" style={styles.quiet}>
          {partner.label}
        </Typography>
        {!!partner.icon && (
          <OptimizedImage source={{ uri: partner.icon }} viewWidth="SMALL" resizeMode="contain" style={styles.logo} />
        )}
      </View>
      <View style={[styles.row, styles.footer]}>
        {state.isLoading ? (
          <ActivityIndicator
            accessibilityLabel="Saving the address"
            size={24}
            color={styles.addLabel.color}
            style={styles.spinner}
          />
        ) : (
          <>
            <CustomPressable
              testID="addNewAddressCTA"
              activeOpacity={0.5}
              style={[styles.button, styles.add]}
              onPress={() => actions.onAddNewAddress?.()}
            >
              <Typography variant="cta-label-sm" style={styles.addLabel}>
                {ADDRESS_ACTION_LABELS.ADD_A_NEW_ADDRESS}
              </Typography>
            </CustomPressable>
            <CustomPressable
              testID="Proceed"
              activeOpacity={0.5}
              style={[styles.button, styles.proceed]}
              onPress={() => void actions.onSaveAddress?.()}
            >
              <Typography variant="cta-label-sm" style={styles.proceedLabel}>
                Proceed
              </Typography>
            </CustomPressable>
          </>
        )}
      </View>
    </AddressSheet>
  );
}
