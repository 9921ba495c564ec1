// The hooks that screens share. No code here, and no name that isn't another file's.
export { useEventSwitch, useFaqs } from '@/actions';
export { useSendEmail, useWhatsAppShare } from '@/actions/device';
export { useGetAppRatingModalData, useRatingModal } from '@/actions/rating';
export { useGlobalConstant } from '@/config/brand-constants';
export { useAsyncStore } from '@/core/storage/otherNames';
export { useThemedStyleSheet } from '@/lumo/src/hooks';
export {
  useAuthNav,
  useCarouselCardAction,
  useForceLogin,
  useGoBack,
  useHeaderActions,
  useProductCardClick,
  useReadMore,
  useReelsTestimonial,
} from '@/navigation/hooks';
export { useHandleDeepLinkBackAction } from '@/navigation/links';
export { useCancelOrder } from '@/screens/account/orders/cancellation/useCancelOrder';
export { useZeroPaymentOrder } from '@/shared/payments/engine';
export { useAddress, useDeliveryEstimate } from '@/stores/addresses';
export { useGenericAppointmentBottomSheet } from '@/stores/appointments';
export { useBuyNow, useCartData, useRecommendedCart } from '@/stores/cart';
export { useQNA, useReviews } from '@/stores/reviews';
export { useCartTalkToDoctorNudgeSelection } from '@/stores/talk-to-doctor';
