/*
 * Gathers the cart page's data, the address book and the selected address into one flat `state`
 * for the screens, and offers the two actions that lead on from there. Values come from the query
 * and the stores on each render, so nothing is kept here. A press on the way to the payment is
 * checked for focus, then for a login, and only then is the next screen chosen.
 */
import { useNavigation } from '@react-navigation/native';

import { RouteActions } from '@/core/navigation/routeActions';
import { SCREENS } from '@/core/navigation/screenNames';
import { checkIsLoggedIn } from '@/session/user';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useAddressStore } from '../addresses';
import { useCartData } from '../cart';
import { bookAnAppointmentData } from './cartPageTexts';
import { useSelectAddress } from './useSelectAddress';

/** What the cart's pages show beside the cart itself, and their way on to the payment. */
export function useCartPage({ shouldFetchPageData = true } = {}) {
  const navigation = useNavigation();
  const { cartConfig, consultConfig, ...page } = useCartData({ shouldFetchPageData });
  const book = useAddressStore(({ addresses }) => addresses);
  const hasAddresses = useAddressStore((state) => state.hasAddresses);
  // Without page data the hook also doesn't register an address by itself, so several users of
  // this hook on one page needn't repeat that call.
  const { selectedAddressId, selectedAddressItem, isPaymentAddressSet, handleSelectAddress } = useSelectAddress({
    shouldSetAddressId: shouldFetchPageData,
  });
  const requiredFields = book?.requiredFields ?? {};

  // The form for a new address is reached only when the book is known and has no entries. A book
  // with two addresses goes to the interstitial, as does one not loaded yet.
  function nextStep() {
    // While the book isn't known, the interstitial fetches it and decides.
    if (!book || book.address?.length) return RouteActions.push(SCREENS.PAYMENT_INTERSTITIAL);
    const params = { addressId: selectedAddressId, isPaymentAddressSet, requiredFields };
    return RouteActions.push(SCREENS.CHECKOUT_ADDRESS_NEW, params);
  }

  // A guest's press triggers both events but navigates nowhere. A press without focus does
  // neither, so a double press is counted once.
  function navigateToCheckoutAddress(): void {
    // The second half of a double press.
    if (!navigation.isFocused()) return;
    // Asks the session at the time of the press instead of relying on the last render.
    if (checkIsLoggedIn()) navigation.dispatch(nextStep());
    analytics.trigger(EVENT_MAP.PLACE_ORDER_CLICKED);
    analytics.trigger(EVENT_MAP.CHECKOUT_CLICKED, {});
  }

  // The defaults use `??`, so a false from the back end stands: `isPlusIcon: false` hides the
  // icon, and only a missing value turns into true.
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
  return { state, actions: { handleSelectAddress, navigateToCheckoutAddress } };
}
