import { useAddressStore } from '../addresses';
import { useCartData } from '../cart';
import { bookAnAppointmentData } from './cartPageTexts';
import { useSelectAddress } from './useSelectAddress';

/** What the cart's pages show beside the cart itself. */
export function useCartPage({ shouldFetchPageData = true } = {}) {
  const { cartConfig, consultConfig, ...page } = useCartData({ shouldFetchPageData });
  const book = useAddressStore(({ addresses }) => addresses);
  const hasAddresses = useAddressStore((state) => state.hasAddresses);
  const { selectedAddressId, selectedAddressItem, isPaymentAddressSet, handleSelectAddress } = useSelectAddress({
    shouldSetAddressId: shouldFetchPageData,
  });
  const requiredFields = book?.requiredFields ?? {};

  const state = {
    selectedAddressId,
    selectedAddressItem,
    isPaymentAddressSet,
    isRepeatUser: hasAddresses,
    requiredFields,

    bookAnAppointmentData,
    prescriptionData: null,
    prescriptionPreviewConfig: consultConfig?.prescriptionPreview,
    bookAppointmentCardCopy: consultConfig?.bookAppointmentCardCopy,
    bookAppointmentCardCopyV2: consultConfig?.bookAppointmentCardCopyV2,
    appointmentBottomSheetConfig: consultConfig?.appointmentBottomSheetConfig,

    checkoutConfigCoupons: cartConfig?.availableCoupons,
    checkoutCartUpsell: cartConfig?.productRecommendations,
    checkoutAccordionTitle: cartConfig?.applyDiscountConfig?.applyDiscountLabel ?? '',
    upsellIncentive: cartConfig?.upsellIncentivization,
    isPlusIcon: cartConfig?.isPlusIcon ?? true,
    showViewAll: cartConfig?.showViewAll ?? true,

    checkForCODEligibility: page.checkForCODEligibility ?? true,
    topHeader: page.topHeader,
    pricing: page.pricing,
    walletInfoBanner: page.walletInfoBanner,
  };
  return { state, actions: { handleSelectAddress } };
}
