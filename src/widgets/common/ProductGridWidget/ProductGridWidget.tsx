import { isPlainObject } from 'es-toolkit';

import { useProductCardClick } from '@/navigation/hooks';

import { onAddToCart } from '../../actions/onAddToCart';
import { usePageName } from '../../actions/usePageName';
import { usePersonalizedCards } from '../../actions/usePersonalizedCards';
import WidgetLayout, { type IHeaderWidgetProps, type IWidgetLayoutProps } from '../../frames/WidgetLayout';
import { useScreenContext } from '../../runtime/ScreenContext';
import ProductGrid, { type IProductGridProps, useCartProgress } from '../ProductGrid';

export interface IProductGridWidgetProps {
  widgetData?:
    | (Pick<IProductGridProps, 'from' | 'diagnosis' | 'productIds' | 'isRecommendedProducts'> & {
        header?: IHeaderWidgetProps | null;
        layout?: IWidgetLayoutProps | null;
        data?: IProductGridProps['products'];
      })
    | null;
  page?: { pageName?: string };
}

/** Products in the frame that pages give their widgets. */
export function ProductGridWidget({ widgetData, page }: IProductGridWidgetProps) {
  const { header, layout, data, ...grid } = widgetData ?? {};
  const { onProductCardClick } = useProductCardClick();
  const { onPersonalizedComponentView } = usePersonalizedCards({ entryPoint: usePageName(page) });
  const { isSolidBg, ctaColors } = useScreenContext().context;
  return (
    <WidgetLayout {...layout}>
      <WidgetLayout.Header {...header} />
      <ProductGrid
        {...grid}
        {...useCartProgress()}
        products={data}
        actions={{ onProductCardClick, onAddToCart, onPersonalizedComponentView }}
        dynamicState={{
          productCardConfig: {
            isSolidBg: isSolidBg === true,
            ctaColors: isPlainObject(ctaColors) ? ctaColors : undefined,
          },
        }}
      />
    </WidgetLayout>
  );
}
