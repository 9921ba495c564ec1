import { useTheme } from '@/lumo/src/theme';
import { BUY_NOW_SOURCE } from '@/lumo/src/utils/addressConstants';
import { fetchUser } from '@/session/user';
import { CartAddressItemPayment, type IAddressParams } from '@/shared/addresses/CartAddressItem';
import { useIsOrderBeingPaid } from '@/shared/payments/engine';
import { useAddress } from '@/stores/addresses';
import { useSelectAddress } from '@/stores/checkout';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { ONE_CLICK_SOURCE } from '../constants';

export interface IDeliveryAddressProps {
  addressParams?: IAddressParams;
  productDetails?: unknown;
}

const onChangeAddress = () =>
  analytics.trigger(EVENT_MAP.CHANGE_ADDRESS_CLICKED, { 'Checkout Type': ONE_CLICK_SOURCE });

export function DeliveryAddress({
  addressParams,
  productDetails,
  onBuyNowBSClose,
}: IDeliveryAddressProps & { onBuyNowBSClose: () => void }) {
  const { BACKGROUND } = useTheme().DLS.COLOR;
  const [book, { onDeleteAddress, triggerAddressAnalytics }] = useAddress();
  const { allAddresses, requiredFields, emailRegistered, selectedAddressId } = book;
  const { selectedAddressItem, handleSelectAddress } = useSelectAddress({ addressId: selectedAddressId ?? '' });
  return (
    <CartAddressItemPayment
      dynamicState={{
        allAddresses,
        requiredFields,
        emailRegistered,
        selectedAddressId,
        selectedAddressItem: selectedAddressId ? selectedAddressItem : null,
        hasAddresses: true,
        backgroundColor: BACKGROUND[100],
        isBusy: useIsOrderBeingPaid(),
      }}
      staticState={{
        addressParams: { ...addressParams, source: addressParams?.source ?? BUY_NOW_SOURCE },
        productDetails,
        from: BUY_NOW_SOURCE,
      }}
      actions={{
        onAddressSelect: handleSelectAddress,
        onDeleteAddress,
        triggerAddressAnalytics,
        onChangeAddress,
        onBuyNowBSClose,
        hydrateUser: fetchUser,
      }}
    />
  );
}
