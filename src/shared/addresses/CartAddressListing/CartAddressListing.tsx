/*
 * Shows saved addresses in a bottom sheet with a button to add one and a button to save. It keeps
 * no state: the page passes the list, the visibility and the props of two forms and a
 * confirmation, and hears of presses through `actions`. The back button and the backdrop call
 * `onClose` alone, whereas Save reports itself first.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { BottomSheetContent } from '@/lumo/src/components/common/BaseBottomSheet';
import BottomSheet from '@/lumo/src/components/common/BottomSheet';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { ITheme } from '@/lumo/src/theme';
import { AddressForm, type IAddAddress } from '@/shared/addresses/AddressForm';
import { AddressListing, type IAddressListingProps } from '@/shared/addresses/AddressListing';
import { AreYouSureBottomSheet, type IAreYouSureBottomSheetProps } from '@/shared/addresses/AreYouSureBottomSheet';

/**
 * The picked props are those that reach `AddressListing` through `...list`. A prop added here and
 * not destructured in the component is passed to the list as well.
 */
export interface ICartAddressListingProp extends Pick<IAddressListingProps, 'data' | 'selectedAddressId' | 'source'> {
  isVisible?: boolean;
  /**
   * The whole object also goes to `AddressListing`, together with the three callbacks added here.
   * The object is required, but each of the three may be left out.
   */
  actions: IAddressListingProps['actions'] & {
    onClose?: () => void;
    addNewAddress?: () => void;
    onSaveAddressClicked?: () => void;
  };
  /**
   * Adding and editing feed two separate `AddressForm` elements, so what is typed into one does
   * not end up in the other.
   */
  addAddressProps?: IAddAddress;
  editAddressProps?: IAddAddress;
  deleteAddressProps?: IAreYouSureBottomSheetProps;
}

/**
 * `minHeight` rather than a fixed height lets a button grow with a larger font or a label that
 * wraps.
 */
const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    content: { gap: SIZE[1], padding: SIZE[2] },
    button: { alignItems: 'center', justifyContent: 'center', minHeight: SIZE[6], borderRadius: BORDER_RADIUS[1] },
    addLabel: { color: COLOR.TEXT.BRAND_TEXT },
    save: { backgroundColor: COLOR.PRIMARY[500] },
    saveLabel: { color: COLOR.NEUTRALS.WHITE },
  });

/** A sheet of addresses with its forms and its question above it. The page says which of them are open. */
export function CartAddressListing({
  isVisible = false,
  actions,
  addAddressProps,
  editAddressProps,
  deleteAddressProps,
  ...list
}: ICartAddressListingProp) {
  const styles = useThemedStyleSheet(generateStyles);
  const texts = useLocalisationContext();

  // The order matters to the page: it hears of the save while the sheet is still open. Nothing is
  // awaited, so `onClose` follows at once, even when no save callback was given.
  function save(): void {
    actions.onSaveAddressClicked?.();
    actions.onClose?.();
  }

  // The forms and the confirmation are children of the sheet but stand outside its scrolled
  // content, so they do not scroll with the list. Spreading undefined props adds nothing, and each
  // then falls back on its own defaults.
  return (
    <BottomSheet visible={isVisible} onBackButtonPress={actions.onClose} onBackdropPress={actions.onClose}>
      <BottomSheetContent showDash={false} heightPercentage={0.7}>
        <ScrollView contentContainerStyle={styles.content}>
          <Typography role="heading" variant="subheading-bold">
            {texts.ADDRESS_SAVED_ADDRESS_TITLE}
          </Typography>
          <AddressListing {...list} actions={actions} />
          <CustomPressable
            testID="addAddressButton"
            accessibilityLabel="addAddressButton"
            style={styles.button}
            onPress={() => actions.addNewAddress?.()}
          >
            <Typography variant="body-base-bold" style={styles.addLabel}>
              {texts.ADDRESS_ADD_BUTTON_LABEL}
            </Typography>
          </CustomPressable>
          <CustomPressable
            testID="saveButton"
            accessibilityLabel="saveButton"
            style={[styles.button, styles.save]}
            onPress={save}
          >
            <Typography variant="cta-label-lg" style={styles.saveLabel}>
              {texts.ADDRESS_SAVE_BUTTON_LABEL}
            </Typography>
          </CustomPressable>
        </ScrollView>
      </BottomSheetContent>
      <AddressForm {...addAddressProps} />
      <AddressForm {...editAddressProps} />
      <AreYouSureBottomSheet {...deleteAddressProps} />
    </BottomSheet>
  );
}
