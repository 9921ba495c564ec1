/*
 * Draws one line of the cart as a card with picture, name, stepper and price. A press goes from
 * the stepper to the card, which adds the product and the kit's flag and hands it to
 * `actions.onCartUpdateProduct`; the new quantity comes back in another `cartProduct`. Two values
 * of the cart's store steer the stepper meanwhile: `isCartUpdating` locks the buttons, and
 * `itemBeingUpdated` puts a spinner in place of the number.
 */
import { memo } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { shallow } from 'zustand/shallow';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { type CartItem, useCartStore } from '@/stores/cart';
import { formatPrice } from '@/utils/prices';

import { DecrementIcon, IncrementIcon } from '../icons';
import type { ILineActions, IQuantityStep } from '../types';
import { generateStyles } from './CartProductCard.styles';

interface ICartProductCardProps {
  state: { cartProduct: CartItem; isBYOKProduct?: boolean };
  actions?: ILineActions;
}

function Price({ line: { item, freeProduct } }: { line: CartItem }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { actualPrice = 0, discountedPrice = 0 } = item.pricing ?? {};
  // A reduced price of 0 counts as none, and one that isn't below the actual price is no
  // reduction. So 399 with 299 shows 399 struck through and 299, 399 with 0 shows 399 alone, and
  // 299 with 399 shows 299. A gift is never reduced: it reads "Free" whatever its prices.
  const isReduced = !freeProduct && discountedPrice !== 0 && discountedPrice < actualPrice;
  return (
    <View style={styles.prices}>
      {isReduced && (
        <Typography accessible testID="actualPrice" variant="tag-regular" style={styles.struck}>
          {`₹${formatPrice(actualPrice)}`}
        </Typography>
      )}
      <Typography accessible testID="discountPrice" variant="tag-bold">
        {freeProduct ? 'Free' : `₹${formatPrice(isReduced ? discountedPrice : actualPrice)}`}
      </Typography>
    </View>
  );
}

// These two hear of the cart's changes by themselves, so that a cart of many lines isn't drawn anew for each.

function Quantity({ line: { item, quantity }, color }: { line: CartItem; color: string }) {
  const { PRIMARY } = useTheme().DLS.COLOR;
  // The store names a product and not a line, so two lines of one SKU show the spinner together.
  const isChanging = useCartStore(({ itemBeingUpdated }) => itemBeingUpdated === item.sku);
  if (isChanging) return <ActivityIndicator color={PRIMARY[500]} accessibilityLabel="Updating" />;
  return (
    <Typography accessible testID="productQuantity" variant="body-base-bold" color={color}>
      {String(quantity)}
    </Typography>
  );
}

interface IStepperProps {
  line: CartItem;
  color: string;
  onStep: (action: IQuantityStep['action']) => void;
}

function Stepper({ line, color, onStep }: IStepperProps) {
  const styles = useThemedStyleSheet(generateStyles);
  // Holds for the whole cart: while any line is being changed, the buttons of each card are
  // disabled, not just those of that line.
  const isCartUpdating = useCartStore((cart) => cart.isCartUpdating);
  // Shared by both buttons. The title as a hint lets a screen reader tell one line's "Increase
  // quantity" from another's. A gift keeps its buttons in view, but they stay disabled.
  const button = {
    accessibilityHint: line.item.title ?? '',
    disabled: isCartUpdating || line.freeProduct,
    hitSlop: 8,
    style: styles.step,
  };
  return (
    <>
      <CustomPressable
        {...button}
        testID="decrementIcon"
        accessibilityLabel="Decrease quantity"
        onPress={() => onStep('remove')}
      >
        <DecrementIcon color={color} />
      </CustomPressable>
      <Quantity line={line} color={color} />
      <CustomPressable
        {...button}
        testID="incrementIcon"
        accessibilityLabel="Increase quantity"
        onPress={() => onStep('add')}
      >
        <IncrementIcon color={color} />
      </CustomPressable>
    </>
  );
}

/**
 * The grid writes a new `state` object at each draw, so its fields are compared and not the
 * object. `cartProduct` is compared by reference: a line changed in place would go unnoticed, so a
 * change has to come as a new object.
 */
const isSameCard = (before: ICartProductCardProps, after: ICartProductCardProps) =>
  before.actions === after.actions && shallow(before.state, after.state);

/** A line of the cart. What becomes of a step is the cart's to say. */
export const CartProductCard = memo(function CartProductCard({ state, actions }: ICartProductCardProps) {
  const { cartProduct, isBYOKProduct = false } = state;
  const { item: product } = cartProduct;
  const { title = '', image = '' } = product;
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // The kit's lines differ in colour only: their buttons can still be pressed, and `isBYOKProduct`
  // goes along with the step to tell the cart where it came from.
  const color = isBYOKProduct ? TEXT.DISABLED_TEXT : PRIMARY[500];

  // Without `actions`, or without this handler in it, a press does nothing.
  const step = (action: IQuantityStep['action']) => actions?.onCartUpdateProduct?.({ product, action, isBYOKProduct });

  return (
    <View style={styles.card}>
      <CustomPressable style={styles.product} onPress={() => actions?.onProductCardClick?.(product)}>
        <View accessible testID="cartProductImage" style={styles.frame}>
          <OptimizedImage source={{ uri: image }} viewWidth="SMALL" resizeMode="cover" style={styles.image} />
        </View>
        <Typography
          accessible
          testID="cartProductName"
          variant="body-base-regular"
          numberOfLines={2}
          style={styles.title}
        >
          {title}
        </Typography>
      </CustomPressable>
      <View style={styles.amounts}>
        <View style={styles.stepper}>
          <Stepper line={cartProduct} color={color} onStep={step} />
        </View>
        <Price line={cartProduct} />
      </View>
    </View>
  );
}, isSameCard);
