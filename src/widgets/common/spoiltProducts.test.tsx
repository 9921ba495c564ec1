/*
 * Runs the product views and the testimonial slider through faultsWhenSpoilt, one test for each
 * entry of VIEWS, and expects an empty list of faults. The hooks that the views would need from
 * the app are replaced first, so that they can be rendered on their own. Jest moves these mocks
 * above the imports, which is why they take effect although they are written below them.
 */
import { faultsWhenSpoilt } from '@testing/spoil';
import type { ReactElement } from 'react';

import CategoryCardsGrid from './CategoryCardsGrid';
import CategoryPalletteWidget from './CategoryPalletteWidget';
import ProductCard from './ProductCard';
import ProductGridWidget from './ProductGridWidget';
import RecommendedProductsWidget from './RecommendedProductsWidget';
import SliderMapper from './SliderMapper';

// An empty object is enough: whatever a view takes out of it is undefined.
jest.mock('@/navigation/hooks', () => ({ useProductCardClick: () => ({}) }));
// With `false` no action counts as under way.
jest.mock('@/actions', () => ({ useGenericActions: () => ({}), useIsUnderWay: () => false }));
// The other exports stay real; just the navigation hook is replaced, as there is no
// NavigationContainer around the views.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const image = 'https://images.example.com/a.png';
const concerns = [{ label: 'For', text: 'Hands' }];
const tag = { label: 'New', textColor: '#000000', backgroundColor: '#FFFFFF' };
/**
 * Spread straight into the carousel's item, beside `tag` and `pricing`, not nested under a name.
 */
const colours = { discountTextBgColor: '#FFFFFF', discountTextColor: '#000000' };
const pricing = { actualPrice: 9, discountedPrice: 8, discountText: '1% OFF' };
const header = {
  title: { text: 'Title', variant: 'tag-bold' },
  subtitle: { text: 'Text', config: { numberOfLines: 1, style: { opacity: 1 } } },
};
const layout = { margin: { top: 1 } };
const category = { categoryName: 'Skin', description: 'Text', image: { src: image }, cta: { actionName: 'APP_NAV' } };

const VIEWS: Record<string, ReactElement<object>> = {
  CategoryCardsGrid: <CategoryCardsGrid categoryList={[{ category: 'skin', image }]} />,
  CategoryPalletteWidget: (
    <CategoryPalletteWidget
      widgetData={{ data: [category], config: { animate: false, containerStyle: { opacity: 1 } } }}
    />
  ),
  ProductCard: (
    <ProductCard
      sku="ZV1"
      title="Soap"
      image={image}
      tag={tag}
      rating={{ rating: 4.5, count: 7 }}
      pricing={pricing}
      concerns={concerns}
      outOfStock
      outOfStockProduct={{ outOfStockLabel: 'Gone', outOfStockCtaLabel: 'Tell me' }}
      ctaButtonText="Buy"
      reviewText="Reviews"
    />
  ),
  ProductGridWidget: (
    <ProductGridWidget widgetData={{ header, layout, data: [{ sku: 'ZV1' }], from: 'Home', productIds: ['soap'] }} />
  ),
  RecommendedProductsWidget: (
    <RecommendedProductsWidget
      widgetData={{
        data: { carousel: { items: [{ sku: 'ZV1', title: 'Soap', tag, pricing, concerns, ...colours }], height: 9 } },
      }}
    />
  ),
  SliderMapper: <SliderMapper Slide="TESTIMONIAL" data={[{ image }]} noOfSlidesInView={1} widgetId="words" />,
};

// The key fills the %s of the title, and the element is what gets spoilt.
test.each(Object.entries(VIEWS))('%s shows whatever a page sends', async (_, view) => {
  expect(await faultsWhenSpoilt(view)).toEqual([]);
});
