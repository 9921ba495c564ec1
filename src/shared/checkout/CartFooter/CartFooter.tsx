import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Tag from '@/lumo/src/components/common/Tag';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { PaymentSummaryV2BS } from '@/shared/checkout/PaymentSummaryV2';
import type { CartPricing, IBannerOffer, IBillingSummary } from '@/stores/cart';

import { generateStyles } from './CartFooter.styles';
import { OffersBanner } from './OffersBanner';

export interface ICartFooterProps {
  pricing?: CartPricing;
  actions?: { onPlaceOrder?: () => void };
  /** On "PAYMENT" and "ADDRESS" a spinner takes the label's place while loading. */
  pageType?: string;
  isLoading?: boolean;
  /** "ADDRESS" under the address form, where the button waits for `isFormValid`. */
  fromScreen?: string;
  isFormValid?: boolean;
  /** Nothing is left to pay: a link to `billingSummary` tells why. */
  isTotalAmountZero?: boolean;
  cartTotalItemCount?: number;
  billingSummary?: IBillingSummary;
  offersBanner?: readonly IBannerOffer[];
  /** The button's label. */
  title?: string;
}

export const defaultPricing: CartPricing = { actualPrice: 0 };

/** The bar under the cart and the steps after it: what the cart costs, and the way on. */
export function CartFooter({
  pricing = defaultPricing,
  actions,
  pageType = '',
  isLoading = false,
  fromScreen,
  isFormValid = false,
  isTotalAmountZero,
  cartTotalItemCount,
  billingSummary,
  offersBanner,
  title,
}: ICartFooterProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PILLS, SUCCESS } = useTheme().DLS.COLOR;
  const { CART_PLACE_ORDER_TEXT, CART_PRICE_DETAILS_TEXT } = useLocalisationContext();
  const [isBillOpen, setIsBillOpen] = useState(false);
  const toggleBill = () => setIsBillOpen(!isBillOpen);

  const label = title ?? CART_PLACE_ORDER_TEXT;
  const isDisabled = (fromScreen === 'ADDRESS' && !isFormValid) || cartTotalItemCount === 0;
  const labelColor = isDisabled ? PILLS.TEXT_ICON_DISABLED : NEUTRALS.WHITE;

  return (
    <View style={styles.footer}>
      <OffersBanner bannerData={offersBanner} />
      <View style={styles.row}>
        <View style={styles.price}>
          <PricingSummary
            actualPrice={pricing.actualPrice}
            discountedPrice={pricing.discountedPrice}
            displayDiscountedPrice={pricing.displayDiscountedPrice}
            isTotalAmountZero={isTotalAmountZero}
            billingSummary={billingSummary}
            openBS={isBillOpen}
            toggleBS={toggleBill}
            PaymentSummarySheet={PaymentSummaryV2BS}
          />
          {isTotalAmountZero ? (
            <CustomPressable testID="viewPriceDetails" hitSlop={12} onPress={toggleBill}>
              <Typography variant="tag-bold" style={styles.link}>
                {CART_PRICE_DETAILS_TEXT}
              </Typography>
            </CustomPressable>
          ) : (
            <Tag label={pricing.savingsBottomText} textColor={SUCCESS[500]} backgroundColor={SUCCESS[100]} />
          )}
        </View>
        <CustomPressable
          testID="placeOrderCta"
          accessibilityLabel={label}
          aria-busy={isLoading}
          disabled={isDisabled}
          activeOpacity={isLoading ? 0.5 : undefined}
          style={[styles.button, isDisabled && styles.disabled, isLoading && styles.loading]}
          onPress={() => !isLoading && actions?.onPlaceOrder?.()}
        >
          {isLoading && ['PAYMENT', 'ADDRESS'].includes(pageType) ? (
            <ActivityIndicator color={labelColor} />
          ) : (
            <Typography variant="cta-label-lg" color={labelColor}>
              {label}
            </Typography>
          )}
        </CustomPressable>
      </View>
    </View>
  );
}
CartFooter.actions = ['onPlaceOrder'];
