import { createBackend } from '../app.ts';
import { productRecord } from '../productRecord.ts';
import type { Brand } from './brands.ts';
import { GIFTS, PRODUCTS } from './products.ts';

test.each<Brand>(['ZV', 'RV', 'YL'])('%s sells products that can be told apart, paid and seen', async (brand) => {
  const products = PRODUCTS[brand];
  for (const key of ['sku', 'urlKey'] as const) {
    expect(new Set(products.map((product) => product[key])).size).toBe(products.length);
  }
  expect(
    products.filter(({ actualPrice, discountedPrice }) => !(0 < discountedPrice && discountedPrice <= actualPrice)),
  ).toEqual([]);

  const backend = createBackend({ brand });
  const pictures = [...products, GIFTS[brand]].map((product) => productRecord(product, 'http://stand.in').image);
  const answers = await Promise.all(pictures.map((picture) => backend.fetch(new Request(picture))));
  expect(pictures.filter((_, i) => answers[i]?.status !== 200)).toEqual([]);
});

test('a larger size and a kit', () => {
  const record = (key: string) =>
    productRecord(
      PRODUCTS.ZV.find(({ urlKey }) => urlKey === key)!,
      'http://stand.in',
    );
  expect(record('onion-shampoo-400-ml')).toMatchObject({
    sku: 'ZV1101',
    title: 'Onion Shampoo, 400 ml',
    image: 'http://stand.in/images/products/hair/onion-shampoo.svg',
    pricing: { actualPrice: 749, discountedPrice: 599, discountText: '20% OFF' },
    rating: { rating: 4.4, count: 12480, compactCount: '12.5k' },
    concerns: [{ label: 'For', text: 'Hair fall' }, { text: '400 ml' }],
    types: { kits: false },
  });
  expect(record('hair-fall-control-kit')).toMatchObject({ pricing: { actualPrice: 1547 }, types: { kits: true } });
});
