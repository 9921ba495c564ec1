import { ActivityIndicator, View } from 'react-native';

import Button from '@/lumo/src/components/common/Button';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Ratings from '@/lumo/src/components/common/Ratings';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';
import { isDiscountAvailable } from '@/lumo/src/utils/isDiscountAvailable';
import { CartItemHandler } from '@/shared/cart/CartItemHandler';
import type { CartProduct } from '@/stores/cart';
import { formatPrice } from '@/utils/prices';

import { AlertIcon } from './AlertIcon';
import { planFacts } from './planLines';
import type { IPlanTexts } from './planTexts';
import { generateStyles } from './RXProductCard.styles';

const FREE_TEXT = 'FREE!';

export interface IRXProductCardProps {
  product: CartProduct;
  /** A product that was taken out has the quantity 0. */
  state?: { quantity?: number };
  isFree?: boolean;
  isCartUpdating?: boolean;
  /** SKU of the line that the cart is changing. */
  updatingItemId?: string;
  productRemovedAlert?: IPlanTexts['productRemovedAlert'];
  source?: string;
  allowQuantityChange?: boolean;
  actions?: {
    onProductCardClick?: () => void;
    /** These two resolve to false when the cart has stayed as it was. */
    onCartUpdateProduct?: (step: { product: CartProduct; action: 'add' | 'remove' }) => unknown;
    onAddToCart?: (product: CartProduct, source: string) => unknown;
    addRemovedProducts?: (product: CartProduct) => void;
    deleteRemovedProducts?: (product: CartProduct) => void;
    handleProductRemoved?: (product: CartProduct) => void;
  };
}

function Price({ product, isFree }: IRXProductCardProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { actualPrice, discountedPrice } = product.pricing ?? {};
  const isDiscounted = isDiscountAvailable(discountedPrice, actualPrice);
  const toPay = isDiscounted ? discountedPrice : actualPrice;
  return (
    <View style={styles.prices}>
      {(isFree || isDiscounted) && actualPrice !== undefined && (
        <Typography variant="tag-regular" style={styles.struck}>{`₹${formatPrice(actualPrice)}`}</Typography>
      )}
      <Typography variant="body-base-bold" style={styles.brand}>
        {isFree ? FREE_TEXT : toPay !== undefined && `₹${formatPrice(toPay)}`}
      </Typography>
    </View>
  );
}

function Quantity(props: IRXProductCardProps) {
  const { product, state, isCartUpdating = false, updatingItemId = '', source, actions = {} } = props;
  const { PRIMARY } = useTheme().DLS.COLOR;

  async function putBack(): Promise<void> {
    const hasWorked = (await actions.onAddToCart?.(product, source || 'rx_cart')) !== false;
    if (hasWorked) actions.deleteRemovedProducts?.(product);
  }

  if (state?.quantity === 0) {
    return (
      <Button
        size="sm"
        accessibilityLabel={`Add ${product.title ?? ''}`}
        disabled={isCartUpdating}
        onPress={() => void putBack()}
      >
        Add
      </Button>
    );
  }
  if ((product.pricing?.actualPrice ?? 0) <= 0) return null;
  if (isCartUpdating && updatingItemId === product.sku) {
    return <ActivityIndicator color={PRIMARY[500]} accessibilityLabel="Updating" />;
  }
  return (
    <CartItemHandler
      rxCart
      product={product}
      quantity={state?.quantity}
      isCartUpdating={isCartUpdating}
      actions={{ ...actions, onCartUpdateProduct: ({ action }) => actions.onCartUpdateProduct?.({ product, action }) }}
    />
  );
}

/** A product of a treatment plan, in the cart or taken out of it. */
export function RXProductCard(props: IRXProductCardProps) {
  const { product, state, isFree = false, allowQuantityChange = true, productRemovedAlert, actions } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY, TEXT } = useTheme().DLS.COLOR;
  const { rating, productFor, concern, rxType } = planFacts(product) ?? {};
  const alert = state?.quantity === 0 && rxType ? { ...productRemovedAlert?.[rxType.toLowerCase()] } : undefined;

  const identity = (
    <View style={styles.identity}>
      <View style={styles.image}>
        {!!product.image && (
          <OptimizedImage source={{ uri: product.image }} viewWidth="HALF" resizeMode="contain" style={styles.image} />
        )}
        <View style={styles.rating}>
          <Ratings {...rating} />
        </View>
      </View>
      <View style={styles.names}>
        <Typography variant="body-base-bold" numberOfLines={4}>
          {product.title}
        </Typography>
        {!!productFor && (
          <Typography variant="tag-regular" numberOfLines={2} style={styles.brand}>
            <Typography variant="tag-bold" color={TEXT.SECONDARY_TEXT}>
              {'For: '}
            </Typography>
            {productFor}
          </Typography>
        )}
      </View>
    </View>
  );

  return (
    <View testID="planProduct" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.names}>
          {isFree ? (
            identity
          ) : (
            <CustomPressable accessibilityLabel={product.title} onPress={() => actions?.onProductCardClick?.()}>
              {identity}
            </CustomPressable>
          )}
        </View>
        <View style={styles.buying}>
          <Price {...props} />
          {!isFree && allowQuantityChange && (
            <View style={styles.quantity}>
              <Quantity {...props} />
            </View>
          )}
        </View>
      </View>
      {!!concern && (
        <View style={styles.concern}>
          <Typography variant="tag-regular" style={styles.brand}>
            {concern}
          </Typography>
        </View>
      )}
      {alert && (
        <View
          role="alert"
          aria-live="polite"
          style={[styles.alert, { backgroundColor: alert.backgroundColor ?? PRIMARY[500] }]}
        >
          <AlertIcon iconColor={alert.iconColor} />
          <Typography variant="tag-regular" color={NEUTRALS.BLACK} style={styles.names}>
            {alert.text}
          </Typography>
        </View>
      )}
    </View>
  );
}
