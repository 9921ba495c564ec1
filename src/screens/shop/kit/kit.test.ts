import { footerPropsOf } from './footerProps';
import { goToCartAction } from './goToCartAction';
import { findLargerTab, mapKitProductsForHydration } from './kitState';
import { kitPage } from './shape';

const tabOf = (size: number) => ({ tiers: [...Array.from({ length: size }, () => ({})), { status: 'UNLOCKED' }] });
const [a, b, c] = [
  { sku: 'A', urlKey: 'a', price: 500, discountedPrice: 450 },
  { sku: 'B', urlKey: 'b', price: 300, discountedPrice: 0 },
  { sku: 'C', urlKey: 'c' },
] as const;

test.each([
  [tabOf(2), [], { completedPercentage: 3, isButtonDisabled: true, discountedPrice: '0.00' }],
  [tabOf(2), [a], { completedPercentage: 50, isButtonDisabled: true, discountedPrice: '450.00' }],
  [{ ...tabOf(2), discountPercentage: 10 }, [a, b], { isButtonDisabled: false, discountedPrice: '675.00' }],
  [tabOf(2), [a, b, c], { completedPercentage: 100, isButtonDisabled: false, noOfItems: 3 }],
  [{}, [a], { completedPercentage: 100, isButtonDisabled: true }],
])('the footer, case %#', (tab, products, footer) => {
  expect(footerPropsOf(tab, products)).toMatchObject(footer);
});

test.each([
  [0, 2, undefined],
  [0, 4, 2],
  [0, 5, undefined],
  [2, 3, undefined],
])('from tab %i a kit of %i in the cart leads to tab %s', (selected, size, place) => {
  expect(findLargerTab([tabOf(2), tabOf(3), tabOf(4)], selected, size)).toBe(place);
});

test('a tier that doesn’t fit keeps its place, and the cart’s kit comes in the page’s order, each product once', () => {
  const { categories, milestoneTabs } = kitPage({
    categories: [{ sections: [{ products: [a, b] }, {}] }, {}, { sections: [{ products: [c, a] }] }],
    milestoneTabs: [{ tiers: [null, 'none', { status: 'UNLOCKED' }] }],
  })!;
  expect(milestoneTabs[0]?.tiers).toEqual(tabOf(2).tiers);
  const lines = ['c', 'gone', 'a', 'c'].map((urlKey) => ({ item: { urlKey } }));
  expect(mapKitProductsForHydration(lines, categories)).toEqual([a, c]);
});

test('a tab’s own action gets the products, and stays as it was for the next kit', () => {
  const ctaAction = { action: 'ENDPOINT', actionData: { to: 'there' } };
  expect(goToCartAction({ ctaAction }, [a, b]).actionData).toEqual({ to: 'there', products: { a: 1, b: 1 } });
  expect(ctaAction.actionData).toEqual({ to: 'there' });
});
