import { widgets as sections } from '../../../src/screens/product-sections/widgets.ts';
import { widgets as ownWidgets } from '../../../src/screens/product/widgets.ts';
import { createShared } from '../../site.ts';
import { PRODUCTS } from '../products.ts';
import { productPage } from './index.ts';

/** Two are the cards of sliders, the others stand on the home page or among the friends' orders. */
const ELSEWHERE = ['FBT_PRODUCTCARD', 'PRODUCT_BRIEF', 'PRODUCT_RECOMMENDATION', 'PRODUCT_SWITCH'];

test('every widget of the product pages stands on some product', () => {
  const shared = createShared();
  const pages = PRODUCTS.ZV.map((product) => productPage({ brand: 'ZV', product, origin: 'http://stand.in', shared }));
  const sent = new Set(pages.flatMap(({ pageData }) => pageData.widgets.map(({ type }) => type)));
  const offered = Object.keys({ ...ownWidgets, ...sections });
  expect(offered.filter((type) => !sent.has(type)).toSorted()).toEqual(ELSEWHERE);
});
