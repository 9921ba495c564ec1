import { readChoice } from './shopChoice';
import type { IShopTab } from './shopPage';
import { idOfShownTab, mergeTabData, pageOfTab } from './tabs';

test.each([
  ['a,b', ['a', 'b']],
  ['', []],
  ['dry%20skin,a%2Cb', ['dry skin', 'a%2Cb']],
  ['100%,b', ['100%', 'b']],
  [{}, []],
])('the sub-concerns %j of a route are %j', (subCategory, ids) => {
  expect(readChoice({ subCategory })).toEqual({ category: '', subCategory: ids, subCategoryTwo: [] });
});

const grid = { id: 'grid', type: 'PRODUCT_GRID' };
const lazy = (id: string) => ({ id, isLazyLoad: true });
const tab = (id: string): IShopTab => ({
  id,
  title: id,
  pageData: { widgets: [lazy('a'), lazy('b'), grid], widgetsData: { own: { data: 1 }, both: { data: 1 } } },
});
const tabs = [tab('offers'), tab('all-products')];

test('lazy widgets wait for their answer, then become what it says or go', () => {
  const found = { type: 'RECCO_CAROUSEL', identifier: 'both' };
  const lazyTabData = { offers: { widgets: { a: found }, widgetsData: { both: { data: 2 } } } };
  expect(mergeTabData({ tabs, lazyTabData, isLazyDataFetched: false })).toEqual(tabs);

  const [offers, all] = mergeTabData({ tabs, lazyTabData, isLazyDataFetched: true })!;
  expect(offers!.pageData).toEqual({
    widgets: [{ id: 'a', ...found, isLazyLoad: false, supportGenericLazyLoadLoader: true }, grid],
    widgetsData: { own: { data: 1 }, both: { data: 2 } },
  });
  expect(all!.pageData.widgets).toEqual([grid]);
});

test.each([
  [undefined, '', 'offers'],
  [undefined, 'hair', 'all-products'],
  ['offers', 'hair', 'offers'],
  ['gone', '', 'offers'],
])('with the tab %j pressed and the category %j, %j shows', (pressed, category, shown) => {
  expect(idOfShownTab(tabs, pressed, category)).toBe(shown);
});

test('the common widgets belong to the all-products tab alone, whose own data wins', () => {
  const page = { tabs, commonWidgets: [{ id: 'c' }], commonWidgetsData: { c: { data: 3 }, both: { data: 3 } } };
  expect(pageOfTab(page, 'all-products')).toEqual({
    widgets: [{ id: 'c' }, lazy('a'), lazy('b'), grid],
    widgetsData: { c: { data: 3 }, own: { data: 1 }, both: { data: 1 } },
  });
  expect(pageOfTab(page, 'offers')).toEqual(tab('offers').pageData);
  expect(pageOfTab({ ...page, tabs: [tab('offers')] }, 'all-products').widgets).toEqual([]);
});
