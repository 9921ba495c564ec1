import { View } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useProductCardClick } from '@/navigation/hooks';
import { ProductCarousel } from '@/shared/product/ProductCarousel';
import { flattenRecommended } from '@/stores/cart';

import { generateStyles } from './styles';
import type { IPlanCart } from './usePlanCart';

/** What goes well with the plan. */
export function CrossSell({ state, actions }: IPlanCart) {
  const styles = useThemedStyleSheet(generateStyles);
  const productCardConfig = useAppConfig()?.productCardConfig;
  const { onProductCardClick } = useProductCardClick();
  const { title, subTitle } = state.staticPrescriptionData.crossUpSell ?? {};
  return (
    <View style={styles.crossSell}>
      <View style={styles.crossSellTexts}>
        <Typography variant="heading-sm-bold" role="heading" style={styles.crossSellText}>
          {title}
        </Typography>
        <Typography variant="body-base-bold" style={styles.crossSellText}>
          {subTitle}
        </Typography>
      </View>
      <ProductCarousel
        products={flattenRecommended(state.recommandedProducts)}
        isCartUpdating={state.isCartUpdating}
        updatingItemId={state.updatingItemId}
        productCardConfig={productCardConfig}
        actions={{ onAddToCart: (product, source) => void actions.onAddToCart(product, source), onProductCardClick }}
      />
    </View>
  );
}
