/*
 * Draws one line of the cart in its older layout: picture, name, price, a stepper for a line with
 * a price, and a note where a prescription is needed. A line keeps no quantity of its own: a step
 * goes out through `actions.onCartUpdateProduct`, and the new quantity comes back as a prop. The
 * line is memoised on its props, so `actions` and `product` have to stay the same objects between
 * draws for that to help.
 */
import { memo, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import InfoIcon from '@/lumo/src/components/common/InfoIcon';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { useTheme } from '@/lumo/src/theme';
import { CartItemHandler } from '@/shared/cart/CartItemHandler';
import { type IPrescriptionRequiredProps, PrescriptionRequired } from '@/shared/checkout/PrescriptionRequired';
import { type CartProduct, useCartStore } from '@/stores/cart';

import type { ILineActions } from '../types';
import { generateStyles } from './CartListingItem.styles';

export interface ICartListingProps {
  product?: CartProduct;
  quantity?: number;
  isRx?: boolean;
  /** A gift. */
  isFree?: boolean;
  /**
   * The three props left out are set by `PrescriptionNote`, which alone decides when the sheet is
   * open.
   */
  prescriptionBottomSheetData?: Omit<IPrescriptionRequiredProps, 'visible' | 'handleBottomSheetToggle' | 'actions'>;
  /** Address of a picture for the button that explains a prescription. */
  infoIcon?: string;
  actions?: ILineActions & IPrescriptionRequiredProps['actions'];
}

/**
 * Kept outside the component, so that each draw hands over the same object.
 */
const PRICE_VARIANTS = { discountPriceVariant: 'body-base-bold', actualPriceVariant: 'tag-regular' } as const;

function PrescriptionNote({ prescriptionBottomSheetData, infoIcon, actions }: ICartListingProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY } = useTheme().DLS.COLOR;
  const { CART_PRESCRIPTION_PRODUCT_TEXT } = useLocalisationContext();
  // The sheet is mounted only while this is true, so whatever state it keeps starts afresh at each
  // opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.prescription}>
      <Typography variant="body-base-bold" style={styles.note}>
        {CART_PRESCRIPTION_PRODUCT_TEXT}
      </Typography>
      <CustomPressable accessibilityLabel="Why a prescription is needed" hitSlop={12} onPress={() => setIsOpen(true)}>
        {infoIcon ? (
          <OptimizedImage source={{ uri: infoIcon }} viewWidth="SMALL" style={styles.info} />
        ) : (
          <InfoIcon {...styles.info} viewBox="0 0 24 24" fillColor={PRIMARY[500]} />
        )}
      </CustomPressable>
      {isOpen && (
        <PrescriptionRequired
          {...prescriptionBottomSheetData}
          visible
          handleBottomSheetToggle={() => setIsOpen(false)}
          actions={{ onContactSupportClick: actions?.onContactSupportClick }}
        />
      )}
    </View>
  );
}

/** Hears of the cart's changes by itself, so that a cart of many lines isn't drawn anew for each. */
function Stepper({ product, quantity, isFree, actions }: ICartListingProps & { product: CartProduct }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  // The selector gives a boolean, so this is drawn anew when the change of this SKU begins or
  // ends, and not when another product's does.
  const isChanging = useCartStore(({ itemBeingUpdated }) => itemBeingUpdated === product.sku);
  if (isChanging) return <ActivityIndicator color={PRIMARY[500]} accessibilityLabel="Updating" />;
  // Asked after the spinner, so a gift with the same SKU as the line being changed shows the
  // spinner too. At other times a gift has nothing to press.
  if (isFree) return null;
  return (
    <CartItemHandler
      quantity={quantity}
      actions={{ onCartUpdateProduct: ({ action }) => actions?.onCartUpdateProduct?.({ product, action }) }}
    />
  );
}

/** A line of the cart's older layout. */
export const CartListingItem = memo(function CartListingItem(props: ICartListingProps) {
  const { product, isRx = false, isFree = false, actions } = props;
  const styles = useThemedStyleSheet(generateStyles);
  // Stands after the hook, because hooks have to run in the same order at each draw, with a
  // product or without.
  if (!product) return null;

  // `pricing` may be missing, which counts as a price of 0 below: such a line gets no stepper, and
  // so no spinner either. A gift priced at 299 keeps the stepper's room, though without buttons.
  // `isVirtual` holds back the prescription note even where `isRx` is set.
  const { title, image, pricing, isVirtual } = product;
  // Made once for both cases: a gift shows it plain, while any other line wraps it in a button
  // that opens the product.
  const picture = <OptimizedImage source={{ uri: image }} viewWidth="THIRD" style={styles.image} />;

  return (
    <View style={styles.item}>
      <View style={styles.row}>
        {isFree ? (
          picture
        ) : (
          <CustomPressable accessibilityLabel={title} onPress={() => actions?.onProductCardClick?.(product, 'Cart')}>
            {picture}
          </CustomPressable>
        )}
        <View style={styles.texts}>
          <Typography variant="body-base-regular" numberOfLines={2}>
            {title}
          </Typography>
          <PricingSummary {...pricing} isFree={isFree} pricingVariantConfig={PRICE_VARIANTS} />
        </View>
        {(pricing?.actualPrice ?? 0) > 0 && (
          <View style={styles.stepper}>
            <Stepper {...props} product={product} />
          </View>
        )}
      </View>
      {isRx && !isVirtual && <PrescriptionNote {...props} />}
    </View>
  );
});
