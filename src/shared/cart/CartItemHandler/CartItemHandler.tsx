import { StyleSheet, View } from 'react-native';

import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { MinusIcon, PlusIcon } from './stepButtons';

export interface ICartItemHandlerProps<Product extends object = object> {
  quantity?: number;
  /** In a doctor's plan a product whose last unit is taken out moves to a list of removed ones. */
  rxCart?: boolean;
  /** Only for `rxCart`. */
  product?: Product;
  isCartUpdating?: boolean;
  actions?: {
    /** Resolves to false when the cart has stayed as it was. */
    onCartUpdateProduct?: (step: { action: 'add' | 'remove' }) => unknown;
    addRemovedProducts?: (product: Product & { quantity: number }) => void;
    handleProductRemoved?: (product: Product) => void;
  };
}

/** Minus, the quantity of a cart's line, plus. */
export function CartItemHandler<Product extends object>({
  quantity,
  rxCart = false,
  product,
  isCartUpdating,
  actions: { onCartUpdateProduct, addRemovedProducts, handleProductRemoved } = {},
}: ICartItemHandlerProps<Product>) {
  const styles = useThemedStyleSheet(generateStyles);

  async function takeOneOut(): Promise<void> {
    const hasWorked = (await onCartUpdateProduct?.({ action: 'remove' })) !== false;
    if (!hasWorked || !rxCart || !product || quantity !== 1) return;
    addRemovedProducts?.({ ...product, quantity: 0 });
    handleProductRemoved?.(product);
  }

  return (
    <View style={styles.stepper}>
      <MinusIcon isCartUpdating={isCartUpdating} actions={{ cta: { onPress: () => void takeOneOut() } }} />
      <Typography variant="body-base-regular" testID="productQuantity" style={styles.quantity}>
        {quantity}
      </Typography>
      <PlusIcon
        isCartUpdating={isCartUpdating}
        actions={{ cta: { onPress: () => void onCartUpdateProduct?.({ action: 'add' }) } }}
      />
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    stepper: { flexDirection: 'row', alignItems: 'center' },
    quantity: { minWidth: SIZE[3.5], textAlign: 'center' },
  });
