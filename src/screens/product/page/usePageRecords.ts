import { useAppConfig } from '@/config/appConfig';
import type { IProductPageActions, IProductPageContext } from '@/shared/product/productPage';
import { usePDPConfig } from '@/stores/app-utilities';
import type { IBaseProduct } from '@/utils/product';
import { useOutOfStockProduct } from '@/widgets/common/OutOfStock';

import { useProductBooking } from '../appointment/useProductBooking';
import type { IProductActions, IProductState } from './useProduct';
import { useReviewsAndQuestions } from './useReviewsAndQuestions';

export interface IShownProduct {
  urlKey: string;
  product: IBaseProduct;
  state: IProductState;
  actions: IProductActions;
}

/** The values and the operations that the page offers its widgets. Of two with one name, the later one holds. */
export function usePageRecords({ urlKey, product, state, actions }: IShownProduct) {
  const pdpConfig = usePDPConfig();
  const productCardConfig = useAppConfig()?.productCardConfig;
  const reviews = useReviewsAndQuestions(urlKey, product);
  const booking = useProductBooking(product);
  const outOfStock = useOutOfStockProduct({
    productInfo: { source: 'PDP', ...product },
    outOfStockConfig: pdpConfig?.outOfStockProduct,
  });

  const context = {
    ...state.context,
    ...reviews.context,
    ...pdpConfig,
    productCardConfig,
    oosOverlayVisible: outOfStock.state.oosOverlayVisible,
    imageOverlayText: state.discontinuedProductConfig?.imageOverlayText,
    isDiscontinuedProduct: product.isDiscontinuedProduct ?? false,
  } satisfies Partial<IProductPageContext>;

  const pageActions = {
    ...actions,
    ...reviews.actions,
    ...booking.actions,
    onNotifyMe: outOfStock.actions.handleNotifyMe,
  } satisfies Partial<IProductPageActions>;

  return {
    context,
    pageActions,
    bookingSheet: booking.sheet,
    reviewSheet: reviews.reviewSheet,
    oosDeliveryToastText: outOfStock.state.oosDeliveryToastText,
  };
}
