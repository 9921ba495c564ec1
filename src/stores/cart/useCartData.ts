import { useQuery } from '@tanstack/react-query';

import { API_URL } from '@/config/apiUrl';
import { logError } from '@/core/errors/logError';
import { fetchResource } from '@/core/http';
import {
  address,
  anyRecord,
  anything,
  count,
  filledText,
  flag,
  list,
  needed,
  number,
  orElse,
  record,
  type Shaped,
  text,
} from '@/core/shape';

import { appointmentSheetUiConfig } from '../appointments';

const mileStone = record({
  /** The cart's value that reaches it. */
  mileStoneValue: needed(number),
  /** What is missing takes the place of "incentiveValue". */
  mileStoneHeaderText: text,
  mileStoneAchievedText: text,
  mileStoneCouponCodeText: text,
  mileStoneCouponCode: text,
});
export type IMileStone = Shaped<typeof mileStone>;

const upsellIncentivization = record({
  /** The lowest first. */
  mileStones: orElse(list(mileStone), []),
  couponImage: address,
  hideMileStones: flag,
  /** "apply", or anything else for a button that copies the code. */
  buttonFunctionality: filledText,
});
export type IUpsellIncentivization = Shaped<typeof upsellIncentivization>;

/** What the cart's pages say beside the cart. The consultation's views read their own records. */
export const cartPage = record({
  cartText: orElse(anyRecord, {}),
  pricing: orElse(anyRecord, {}),
  recommendedProducts: orElse(anyRecord, {}),
  wallet: orElse(anyRecord, {}),
  topHeader: orElse(record({ activeIndex: count }), {}),
  walletInfoBanner: record({ image: address, topInfoText: filledText, bottomInfoText: filledText }),
  consultConfig: record({
    prescriptionPreview: anyRecord,
    bookAppointmentCardCopy: anyRecord,
    bookAppointmentCardCopyV2: anyRecord,
    appointmentBottomSheetConfig: appointmentSheetUiConfig,
  }),
  cartConfig: record({
    applyDiscountConfig: record({ applyDiscountLabel: text }),
    availableCoupons: list(anyRecord),
    productRecommendations: anything,
    upsellIncentivization,
    isPlusIcon: flag,
    showViewAll: flag,
  }),
  checkForCODEligibility: flag,
});
export type ICartPageData = Shaped<typeof cartPage>;

const NO_PAGE: ICartPageData = { cartText: {}, pricing: {}, recommendedProducts: {}, topHeader: {}, wallet: {} };

async function fetchCartPage(): Promise<ICartPageData> {
  try {
    const { isError, data } = await fetchResource(API_URL.CART_PAGE_DATA);
    const page = isError ? undefined : cartPage(data);
    if (!page) throw new Error('The answer holds no cart page.');
    return page;
  } catch (error) {
    logError(error, { context: 'useCartData' });
    throw error;
  }
}

/** Fetched anew for each screen. After a failure the page stays as it was. */
export function useCartData({ shouldFetchPageData = true } = {}): ICartPageData {
  const { data = NO_PAGE } = useQuery({
    queryKey: ['cart-page'],
    queryFn: fetchCartPage,
    enabled: shouldFetchPageData,
    staleTime: 0,
  });
  return data;
}
