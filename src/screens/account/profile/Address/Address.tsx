import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREENS } from '@/core/navigation/screenNames';
import { flag, orElse, record, text } from '@/core/shape';
import { LoadFailure } from '@/lumo/src/components/common/LoadFailure';
import Loading from '@/lumo/src/components/common/Loading';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { ADDRESS_ACTION_LABELS, ADDRESS_FORM_CONSTANTS, MY_PROFILE_SOURCE } from '@/lumo/src/utils/addressConstants';
import type { IScreenProps } from '@/navigation/routeTable';
import { AddNewAddressButton, AddressesSave } from '@/shared/addresses/AddressesSave';
import { isProfileSource } from '@/shared/addresses/AddressListing';
import { getAddresses, useAddress, useAddressStore } from '@/stores/addresses';
import { useFetchAddressAndStates } from '@/stores/checkout';

/** They travel on to the form of a new address. */
export const addressParams = record({
  source: orElse(text, MY_PROFILE_SOURCE),
  headerShown: orElse(flag, true),
  haveBackIcon: orElse(flag, true),
  headerTitle: orElse(text, ADDRESS_FORM_CONSTANTS.ADD_NEW_ADDRESS),
});

/** A book that couldn't be fetched isn't an empty one. */
function useHasFailed(isLoading: boolean): boolean {
  const isKnown = useAddressStore(({ haveAddressesBeenFetched }) => haveAddressesBeenFetched);
  // The page is drawn once before it asks.
  const [hasAsked, setHasAsked] = useState(false);
  if (isLoading && !hasAsked) setHasAsked(true);
  return hasAsked && !isLoading && !isKnown;
}

/** The customer's saved addresses. */
export function Address({ navigation, route }: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const params = addressParams({ ...route.params })!;
  const [book, { onDeleteAddress, triggerAddressAnalytics }] = useAddress();
  const { allAddresses, selectedAddressId, requiredFields } = book;
  useFetchAddressAndStates({ fetchAddress: true, fetchStates: true });
  const hasFailed = useHasFailed(book.isAddressLoading);

  const onClickAddAddress = () =>
    navigation.navigate(SCREENS.NEW_ADD_ADDRESS, { ...params, showTitle: true, requiredFields });

  if (hasFailed) return <LoadFailure onRetry={() => void getAddresses()} />;
  return (
    <View style={styles.page}>
      <Loading isLoading={book.isAddressLoading && !isProfileSource(params.source)} mayLeave />
      {book.hasAddresses ? (
        <AddressesSave
          source={MY_PROFILE_SOURCE}
          navigation={navigation}
          componentState={{ allAddresses, selectedAddressId, requiredFields }}
          actions={{ onDeleteAddress, triggerAddressAnalytics, onClickAddAddress }}
        />
      ) : (
        <>
          <View style={styles.empty}>
            <OptimizedImage
              source={{ uri: ADDRESS_FORM_CONSTANTS.DEFAULT_ADDRESS_IMAGE }}
              viewWidth="HALF"
              resizeMode="contain"
              style={styles.picture}
            />
            <Typography variant="body-base-regular" style={styles.emptyText}>
              {ADDRESS_FORM_CONSTANTS.NO_SAVED_ADDRESS_DISPLAY_TEXT}
            </Typography>
          </View>
          <AddNewAddressButton
            btnLabel={ADDRESS_ACTION_LABELS.ADD_A_NEW_ADDRESS}
            showIcon
            source={MY_PROFILE_SOURCE}
            actions={{ onClick: onClickAddAddress }}
          />
        </>
      )}
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.NEUTRALS.WHITE },
    empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SIZE[2] },
    picture: { width: '50%', aspectRatio: 1 },
    emptyText: { maxWidth: '80%', textAlign: 'center', color: COLOR.NEUTRALS.BLACK },
  });
