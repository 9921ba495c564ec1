import { round } from 'es-toolkit';
import type { PropsWithChildren } from 'react';
import { ActivityIndicator, View } from 'react-native';

import Arrow from '@/lumo/src/components/common/Arrow';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import type { CartPricing } from '@/stores/cart';
import { formatPrice } from '@/utils/prices';

import { generateStyles } from './NewCartFooter.styles';

export interface ICartFooterProps extends PropsWithChildren {
  state?: { pricing?: CartPricing; isLoading?: boolean };
  actions?: { onPlaceOrder?: () => void };
}

function Amounts({ displayDiscountedPrice: total = 0, discountAmount = 0 }: CartPricing) {
  const styles = useThemedStyleSheet(generateStyles);
  const beforeDiscount = total + discountAmount;
  // With paise a tenth can come out as 9.999999999999998 percent.
  const percentOff = Math.trunc(round((discountAmount * 100) / beforeDiscount, 6));
  return (
    <View style={styles.offer}>
      <View style={styles.amounts}>
        <Typography testID="orderTotal" variant="subheading-bold" style={styles.white}>
          {`₹${formatPrice(total)}`}
        </Typography>
        {discountAmount !== 0 && (
          <Typography testID="actualOrderTotal" variant="body-base-light" style={styles.struck}>
            {`₹${formatPrice(beforeDiscount)}`}
          </Typography>
        )}
      </View>
      {percentOff > 0 && (
        <Typography variant="x-small" style={styles.tag}>
          {percentOff}% OFF
        </Typography>
      )}
    </View>
  );
}

/** The way on from the cart, with what the order costs. Its children stand above the button. */
export function NewCartFooter({ state = {}, actions, children }: ICartFooterProps) {
  const { pricing, isLoading = false } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { CART_PLACE_ORDER_TEXT } = useLocalisationContext();
  return (
    <View style={styles.bar}>
      {children}
      <CustomPressable
        testID="placeOrderCta"
        accessibilityLabel={isLoading ? CART_PLACE_ORDER_TEXT : undefined}
        aria-busy={isLoading}
        disabled={isLoading}
        style={[styles.button, isLoading && styles.waiting]}
        onPress={() => actions?.onPlaceOrder?.()}
      >
        {isLoading ? (
          <ActivityIndicator color={PRIMARY[500]} />
        ) : (
          <>
            <Amounts {...pricing} />
            <View style={styles.action}>
              <Typography testID="placeOrderCta" variant="cta-label-lg" style={styles.white}>
                {CART_PLACE_ORDER_TEXT}
              </Typography>
              <Arrow />
            </View>
          </>
        )}
      </CustomPressable>
    </View>
  );
}

NewCartFooter.actions = ['onPlaceOrder'] as const;
