import { View } from 'react-native';

import { getCurrentBrand } from '@/config/brand';
import { FormScroll } from '@/lumo/src/components/common/FormScroll';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { ADDRESS_FORM_CONSTANTS } from '@/lumo/src/utils/addressConstants';
import Header from '@/navigation/header';
import type { IScreenProps } from '@/navigation/routeTable';
import { AddressesBottomSheet } from '@/shared/addresses/AddressesBottomSheet';
import { AskForConfirmation } from '@/shared/addresses/AskForConfirmation';
import { CartFooter, type ICartFooterProps } from '@/shared/checkout/CartFooter';

import { AddressFormList } from '../address-fields/AddressFormList';
import { generateStyles } from './AddNewAddress.styles';
import { AddNewAddressAppShell } from './AddNewAddressAppShell';
import { addressPageParams, type IAddressPageParams } from './addressPageParams';
import { useAddNewAddress } from './useAddNewAddress';
import { useAddressBack } from './useAddressBack';

interface IAddressPageProps extends Pick<IScreenProps, 'navigation'> {
  params: IAddressPageParams;
  /** In the checkout the cart's footer takes the place of Save and Cancel, while the customer has no address. */
  footerParams?: Pick<ICartFooterProps, 'pricing' | 'title'> & {
    actions: { navigateToCheckoutPaymentLUMO: () => void };
  };
}

export function AddressPage({ navigation, params, footerParams }: IAddressPageProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PILLS } = useTheme().DLS.COLOR;
  const texts = useLocalisationContext();
  const [{ entry, allStates, hasAddresses, selectStateOption, isLoading }, { saveAnd, onStatesSelected, onCloseBS }] =
    useAddNewAddress(params);
  const leave = useAddressBack(navigation, params, isLoading);

  if (isLoading) return <AddNewAddressAppShell />;
  return (
    <View style={styles.page}>
      {params.headerShown && (
        <Header
          brand={getCurrentBrand()}
          title={params.headerTitle}
          haveBackIcon={params.haveBackIcon}
          newBackIcon={params.newBackIcon}
          onBackPress={leave}
        />
      )}
      <FormScroll keyboardDismissMode="on-drag" contentContainerStyle={styles.fields}>
        <AddressFormList entry={entry} onStatesSelected={onStatesSelected} />
        <View style={styles.trust}>
          <OptimizedImage
            source={{ uri: ADDRESS_FORM_CONSTANTS.TRUSTED_ICON }}
            viewWidth="SMALL"
            style={styles.shield}
          />
          <Typography variant="tag-regular" style={styles.trustText}>
            {texts.ADDRESS_TRUSTED_TEXT}
          </Typography>
        </View>
      </FormScroll>
      {footerParams && !hasAddresses ? (
        <CartFooter
          pricing={footerParams.pricing}
          title={footerParams.title}
          fromScreen="ADDRESS"
          isFormValid={entry.isEnable}
          actions={{ onPlaceOrder: () => void saveAnd(footerParams.actions.navigateToCheckoutPaymentLUMO) }}
        />
      ) : (
        <View style={styles.buttons}>
          <AskForConfirmation
            acceptLabel={texts.ADDRESS_ITEM_SAVE_LABEL}
            cancelLabel={texts.ADDRESS_ITEM_CANCEL_LABEL}
            isEnable={entry.isEnable}
            config={{
              acceptButtonBg: PILLS.BACKGROUND_SELECTED,
              cancelBorderColor: PILLS.BACKGROUND_SELECTED,
              cancelLabelColor: PILLS.TEXT_ICON_UNSELECTED,
            }}
            actions={{ acceptAction: () => void saveAnd(leave), cancelAction: leave }}
          />
        </View>
      )}
      <AddressesBottomSheet
        states={{ isVisible: selectStateOption, selectStateOption: true, allStates, addressState: entry.addressState }}
        actions={{ setSelectedState: entry.setSelectedState, onCloseBS }}
      />
    </View>
  );
}

/** Adds an address, or edits a saved one. */
export function AddNewAddress({ navigation, route }: IScreenProps) {
  const params = addressPageParams(route.params) ?? addressPageParams({})!;
  // A second opening above itself would only change the parameters, and the old fields be saved under the new id.
  return <AddressPage key={params.addressDetail.id} navigation={navigation} params={params} />;
}
