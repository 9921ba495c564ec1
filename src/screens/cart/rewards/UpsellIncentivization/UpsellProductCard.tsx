/*
 * Shows one product as a card with its picture, title, prices and an add button. Two flags drive
 * the button: the store's `isCartUpdating` disables it on every card, while the local `isAdding`
 * marks only the card that was pressed. The width is a function of its own because the list also
 * computes scroll positions from it.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { type CartProduct, isCartChanging, useCartStore } from '@/stores/cart';
import { formatPrice } from '@/utils/prices';

export interface IUpsellCardState {
  /**
   * Used as the button's text when there is no plus, and in its accessibility label in either
   * case.
   */
  productCtaText?: string;
  isPlusIcon?: boolean;
}

export interface IUpsellProductActions {
  /** Its promise ends with the change of the cart. */
  onAddToCart?: (request: { product: CartProduct; isMiniCart: false; source: string }) => unknown;
}

interface IUpsellProductCardProps {
  state: IUpsellCardState & { product: CartProduct };
  actions?: IUpsellProductActions;
}

/**
 * Two thirds of the window, so the next card peeks in from the side: 240 on a window 360 wide.
 */
export const cardWidth = ({ DIMENSION }: ITheme): number => (DIMENSION.window.width * 4) / 6;

function Price({ pricing }: Pick<CartProduct, 'pricing'>) {
  // A product without pricing leaves both prices undefined, and the row stays empty but still
  // fills its width.
  const { actualPrice, discountedPrice } = pricing ?? {};
  const styles = useThemedStyleSheet(generateStyles);
  const { currency } = useLocalisationContext();
  // A discounted price of 0 or undefined is left out, and the actual price then stands alone in
  // bold. With 250 and 300, the first is bold and the second struck through. The actual price is
  // compared with undefined, so an actual price of 0 is still displayed.
  return (
    <View style={styles.price}>
      {!!discountedPrice && (
        <Typography variant="body-base-bold">{`${currency}${formatPrice(discountedPrice)}`}</Typography>
      )}
      {actualPrice !== undefined && (
        <Typography variant={discountedPrice ? 'tag-regular' : 'tag-bold'} style={!!discountedPrice && styles.struck}>
          {`${currency}${formatPrice(actualPrice)}`}
        </Typography>
      )}
    </View>
  );
}

export function UpsellProductCard({ state, actions }: IUpsellProductCardProps) {
  // These defaults apply when the caller leaves the fields undefined: a plus sign, announced as
  // "Add".
  const { product, productCtaText = 'Add', isPlusIcon = true } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const isCartUpdating = useCartStore((cart) => cart.isCartUpdating);
  const [isAdding, setIsAdding] = useState(false);

  async function add(): Promise<void> {
    // Checked at the press because `disabled` follows only with the next render, and a quick
    // second tap could come before it.
    if (isCartChanging()) return;
    setIsAdding(true);
    // `await` also accepts a handler that returns no promise or is absent; the spinner then ends
    // almost at once. The `source` text travels with the request, and the tests compare it
    // literally.
    await actions?.onAddToCart?.({ product, isMiniCart: false, source: 'UpSell Incentive' });
    setIsAdding(false);
  }

  // The plus is white for the filled button, and the word takes the primary colour for the
  // outlined one.
  const sign = isPlusIcon ? (
    <Svg width={12} height={12} viewBox="0 0 12 12">
      <Path d="M1 6H11M6 1V11" stroke={NEUTRALS.WHITE} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  ) : (
    <Typography variant="cta-label-sm" color={PRIMARY[500]}>
      {productCtaText}
    </Typography>
  );

  // The fill is dropped while adding, since the spinner has the same primary colour and would
  // vanish on it. The label names the product, which tells apart buttons that look alike.
  return (
    <View style={styles.card}>
      <OptimizedImage source={{ uri: product.image }} viewWidth="SMALL" style={styles.picture} />
      <View style={styles.details}>
        <Typography variant="tag-regular" numberOfLines={2} ellipsizeMode="tail">
          {product.title}
        </Typography>
        <View style={styles.lastLine}>
          <Price pricing={product.pricing} />
          <CustomPressable
            accessibilityLabel={`${productCtaText} ${product.title ?? ''}`}
            aria-busy={isAdding}
            hitSlop={9}
            disabled={isCartUpdating}
            style={[styles.button, !isPlusIcon && styles.wordButton, isPlusIcon && !isAdding && styles.filled]}
            onPress={() => void add()}
          >
            {isAdding ? <ActivityIndicator color={PRIMARY[500]} /> : sign}
          </CustomPressable>
        </View>
      </View>
    </View>
  );
}

/**
 * Takes the whole theme rather than its `DLS` part, because `cardWidth` needs the window's
 * dimensions.
 */
function generateStyles(theme: ITheme) {
  const { BORDER_RADIUS, COLOR, SIZE, STROKE } = theme.DLS;
  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      gap: SIZE[1],
      width: cardWidth(theme),
      padding: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      borderRadius: BORDER_RADIUS[1],
    },
    picture: { width: SIZE[8], height: SIZE[8], borderRadius: BORDER_RADIUS[0.5] },
    details: { flex: 1, justifyContent: 'space-between', gap: SIZE[0.5] },
    lastLine: { flexDirection: 'row', alignItems: 'center', gap: SIZE[0.5] },
    price: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: SIZE[0.5] },
    struck: { color: COLOR.TEXT.DISABLED_TEXT, textDecorationLine: 'line-through' },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: SIZE[3.25],
      height: SIZE[3.25],
      borderRadius: 5,
    },
    wordButton: {
      minWidth: SIZE[6],
      paddingHorizontal: SIZE[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.PRIMARY[500],
    },
    filled: { backgroundColor: COLOR.PRIMARY[500] },
  });
}
