import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { AskedAt } from '@/core/answers';
import { SCREENS } from '@/core/navigation/screenNames';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useTheme } from '@/lumo/src/theme';
import { recordsOf, textOf } from '@/lumo/src/utils/serverData';
import { useProductCardClick } from '@/navigation/hooks';
import { isBeingUpdated, onAddToCartV2, useCartStore } from '@/stores/cart';
import { analytics, EVENT_MAP } from '@/utils/analytics';

import { usePageName } from '../../actions/usePageName';
import WidgetLayout, { type IWidgetLayoutProps } from '../../frames/WidgetLayout';
import type { IRecommendedProduct } from '../RecommendedProductCard';
import RecommendedProducts, { type IRecommendations } from '../RecommendedProducts';

export interface IRecommendedProductsWidgetProps {
  widgetData?: {
    header?: { subtitle?: { text?: string } | null } | null;
    layout?: IWidgetLayoutProps | null;
    data?:
      | (IRecommendations & {
          /** What the products are recommended for. */
          diagnosis?: string;
          /** Names the carousel. */
          from?: string;
          /** Adding a product also opens the cart. */
          isBuyNow?: boolean;
        })
      | null;
  } | null;
  page?: { pageName?: string };
}

/** What an assessment or a doctor recommends to buy. */
export function RecommendedProductsWidget({ widgetData, page }: IRecommendedProductsWidgetProps) {
  const { TEXT } = useTheme().DLS.COLOR;
  const { navigate } = useNavigation();
  const { onProductCardClick } = useProductCardClick();

  const { data, header, layout } = widgetData ?? {};
  const { carousel, diagnosis, from = 'Reco Carousel', isBuyNow } = data ?? {};
  const items = carousel?.items;
  const products = recordsOf(items);
  const pageName = usePageName(page);
  const recommendation = {
    diagnosis,
    productIds: products.map(({ urlKey }) => textOf(urlKey)),
    page: pageName,
  };

  const reportView = useEffectEvent(() =>
    analytics.trigger(EVENT_MAP.RECOMMENDEDATIONS_VIEWED, { ...recommendation, type: from }),
  );
  const askedAt = use(AskedAt);
  useEffect(() => {
    if (widgetData) reportView();
  }, [widgetData, items, diagnosis, pageName, from, askedAt]);

  function addToCart(product: IRecommendedProduct) {
    const sku = textOf(product.sku);
    if (!sku || isBeingUpdated(sku)(useCartStore.getState())) return;
    const { actualPrice = '', displayDiscountedPrice } = product.pricing ?? {};
    analytics.trigger(EVENT_MAP.PERZ_CAROUSEL_ATC, {
      ...recommendation,
      atcProduct: product,
      actualPrice,
      discountedPrice: displayDiscountedPrice ?? '',
      source: from,
    });
    analytics.trigger(EVENT_MAP.ADD_TO_CART_CLICK, { product, source: from });
    void onAddToCartV2({ product: { ...product, sku } });
    if (isBuyNow) navigate(SCREENS.CART, { analyticsSource: from, isBuyTriggered: true });
  }

  if (!Array.isArray(items)) return null;
  const subtitle = textOf(header?.subtitle?.text);
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header>
        {!!subtitle && (
          <Typography variant="body-base-regular" color={TEXT.SECONDARY_TEXT}>
            <RenderHtml>{subtitle}</RenderHtml>
          </Typography>
        )}
      </WidgetLayout.Header>
      <RecommendedProducts
        data={data}
        actions={{ onCtaPress: addToCart, onProductClick: (product) => onProductCardClick(product, from) }}
      />
    </WidgetLayout>
  );
}
