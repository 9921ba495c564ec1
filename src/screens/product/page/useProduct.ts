import { useEffect, useEffectEvent, useState } from 'react';

import { useRawUserStore } from '@/session/user';
import { type IProductPageContext, usePageContent } from '@/shared/product/productPage';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { useFutureAppointment } from '../appointment/useFutureAppointment';
import { scrollMapOf } from './scrollMapOf';
import { useDeliveryCheck } from './useDeliveryCheck';
import { useListings } from './useListings';
import { useProductAnswer } from './useProductAnswer';
import { useCardOperations, useProductOperations } from './useProductOperations';

/** The page of one product: what it shows, and what its sections can ask of it. Key its user by `urlKey`. */
export function useProduct(urlKey: string, source: string) {
  const { page, askedAt, isLoading, failureText, tryAgain } = useProductAnswer(urlKey);
  const { isLoggedIn, firstName } = useRawUserStore(({ user }) => user);
  const [stickyPdpButtonHeight, setStickyPdpButtonHeight] = useState(0);
  const product = page?.product;

  // Each of these brings values for `context`, operations, or both.
  const content = usePageContent(page);
  const operations = useProductOperations(urlKey, page);
  const cardOperations = useCardOperations(urlKey);
  const delivery = useDeliveryCheck();
  const listings = useListings(page);
  const { appointmentDetails, getFutureappointmentDetails } = useFutureAppointment();

  const isShown = product !== undefined;
  const reportViewed = useEffectEvent(() => analytics.trigger(EVENT_MAP.PRODUCT_PAGE_VIEWED, { product, source }));
  useEffect(() => {
    if (isShown) reportViewed();
  }, [isShown]);

  const context = {
    ...content.context,
    ...delivery.context,
    autoPlayDuration: page?.autoPlayDuration,
    commonIconConfig: page?.commonIconConfig,
    reviewGallery: page?.reviewGallery,
    loadMoreReviews: page?.loadMoreReviews,
    loadMoreQuestions: page?.loadMoreQuestions,
    greetingMessage: isLoggedIn ? `Hi ${firstName}` : undefined,
  } satisfies Partial<IProductPageContext>;

  const state = {
    askedAt,
    isLoading,
    failureText,
    isLoggedIn,
    context,
    pageData: listings.pageData,
    currentPincode: delivery.currentPincode,
    scrollMap: scrollMapOf(page?.pageData.widgets),
    buyNowOptions: page?.buyNowOptions,
    stickyButtonsConfig: page?.stickyButtonsConfig,
    stickyPdpButtonHeight,
    bottomSheetProducts: page?.bottomSheetProducts,
    notifyMeBottomSheetProducts: page?.notifyMeBottomSheetProducts,
    discontinuedProductConfig: page?.discontinuedProductConfig,
    appointmentDetails,
  };

  const actions = {
    ...cardOperations,
    ...operations,
    ...listings.actions,
    onPincodeSubmit: delivery.onPincodeSubmit,
    onFaqLoadMore: content.onFaqLoadMore,
    getFutureappointmentDetails,
    setStickyPdpButtonHeight,
    tryAgain,
  };

  return [state, actions] as const;
}

export type IProductState = ReturnType<typeof useProduct>[0];
export type IProductActions = ReturnType<typeof useProduct>[1];
