import { pick } from 'es-toolkit';
import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PricingSummary from '@/lumo/src/components/common/PricingSummary';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useLocalisationContext } from '@/lumo/src/localisation';
import type { IProductPageActions } from '@/shared/product/productPage';
import { isBeingUpdated, useCartStore } from '@/stores/cart';
import { defaultProduct, type IBaseProduct } from '@/utils/product';

import { Concerns } from './Concerns';
import { generateStyles } from './ProductSwitch.styles';
import type { switchCard } from './shape';
import { TagV1 } from './TagV1';

export interface IProductSwitchProps extends Shaped<typeof switchCard> {
  dynamicState?: { product?: IBaseProduct; index?: number; sectionName?: string };
  actions?: Partial<Pick<IProductPageActions, 'onProductSwitchClicked' | 'onAddToCart'>>;
}

/** A product that can take the place of the one on show. */
export function ProductSwitch({ dynamicState = {}, actions = {}, ...card }: IProductSwitchProps) {
  const { product = defaultProduct, sectionName = 'ProductSwitch' } = dynamicState;
  const { title = '', pricing = {}, category = 'hair', label } = card;
  const active = card.sku === product.sku;
  const styles = useThemedStyleSheet(generateStyles, { category, active, hasTag: !!label });

  const { PRODUCT_ADD_CART_LABEL } = useLocalisationContext();
  const switchToIt = () => actions.onProductSwitchClicked?.(card, 'PDP');
  function addToCart() {
    if (isBeingUpdated(card.sku)(useCartStore.getState())) return;
    const fields = pick(card, ['image', 'rating', 'tag', 'concerns', 'sku', 'urlKey', 'types', 'isRx', 'id']);
    actions.onAddToCart?.({ ...fields, title, pricing, category }, sectionName);
  }

  return (
    <CustomPressable accessible={false} style={styles.slide} onPress={switchToIt}>
      <View testID="productSwitchCard" style={styles.card}>
        {/* The card as screen readers meet it, beside its button. */}
        <CustomPressable aria-selected={active} style={styles.product} onPress={switchToIt}>
          <OptimizedImage
            testID="productSwitchImage"
            source={{ uri: card.image }}
            viewWidth="HALF"
            style={styles.picture}
          />
          <Typography testID="productSwitchName" variant="body-base-regular" numberOfLines={2} style={styles.name}>
            {title.trim()}
          </Typography>
          <PricingSummary
            {...pick(pricing, ['actualPrice', 'discountedPrice', 'discountText', 'isFree', 'placeholder', 'config'])}
            pricingVariantConfig={{ discountPriceVariant: 'body-base-bold', actualPriceVariant: 'body-base-regular' }}
          />
          <Concerns concerns={card.concerns?.slice(0, 1)} />
        </CustomPressable>
        <View style={styles.tag}>
          <TagV1 label={label} />
        </View>
        <CustomPressable
          accessibilityLabel={`${card.ctaButtonText || PRODUCT_ADD_CART_LABEL}: ${title.trim()}`}
          style={styles.button}
          onPress={addToCart}
        >
          <Typography variant="cta-label-sm" style={styles.buttonLabel}>
            {card.ctaButtonText}
          </Typography>
        </CustomPressable>
      </View>
    </CustomPressable>
  );
}

// A slider hands a card only what it names, and its button would be dead without the last one.
ProductSwitch.actions = ['onProductSwitchClicked', 'onComponentInView', 'onAddToCart'];
ProductSwitch.context = ['product', 'index'];
