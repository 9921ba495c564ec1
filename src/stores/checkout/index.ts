export { firstTimeUserProgress, repeatUserProgress } from './cartPageTexts';
export { getPaymentJsonData, type IPaymentJson, usePaymentJson, usePaymentJsonStore } from './paymentJson';
export { ensureSavedCards, useSavedCards } from './savedCards';
export { startCheckout } from './startCheckout';
export { type IAuthDetails, useAuthDetails } from './useAuthDetails';
export { useCartPage } from './useCartPage';
export { useFetchAddressAndStates } from './useFetchAddressAndStates';
export { type SavedCard, useSavedCardsStore } from './useSavedCardsStore';
export { findAddress, type ISelectedAddressItem, useSelectAddress } from './useSelectAddress';
