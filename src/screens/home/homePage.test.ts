/*
 * Tests how the home page is put together from the page itself and the data of its slow widgets.
 * getNewPageData is tried alone on small pages; homePageOf then runs through the query client
 * against a test server that can be told to answer with nothing or to stay silent.
 */
import { standInAnswering } from '@testing/answering';
import { connectCore } from '@testing/connectCore';
import { queryClient } from '@testing/queryClient';
import { createStandIn } from '@testing/standIn';

import { getNewPageData, homePageOf } from './homePage';

const OWN = { props: { title: 'Own' } };
const SLOW = { props: { title: 'Slow' } };

// Slow data replaces a widget's own, but an empty record leaves it alone. Plain objects inherit a
// property called constructor, so a bare lookup by that name would find something even though no
// data came.
test.each([
  ['lazy, and its data came', { isLazyLoad: true, widgetIdentifier: 'streak' }, { isLazyLoad: false, data: SLOW }],
  ['lazy, and no data came', { isLazyLoad: true, widgetIdentifier: 'restock' }, null],
  ['lazy, and its data is empty', { isLazyLoad: true, widgetIdentifier: 'goals' }, null],
  ['lazy without a name', { isLazyLoad: true }, null],
  ['named like a part of every record', { isLazyLoad: true, widgetIdentifier: 'constructor' }, null],
  ['not lazy, and data came', { widgetIdentifier: 'streak', data: OWN }, { isLazyLoad: false, data: SLOW }],
  ['not lazy, and no data came', { widgetIdentifier: 'goals', data: OWN }, { data: OWN }],
])('a widget that is %s', (_, node, shown) => {
  // Here streak has data, goals has an empty record and restock is absent, so the rows meet all
  // three cases.
  const merged = getNewPageData({ pageJSON: [node], body: { streak: SLOW, goals: {} } });
  expect(merged).toEqual([shown && { ...node, ...shown }]);
});

// A page without nodes gives null, while a node that can't be shown keeps its place as null in the
// list.
test('an empty page is null, a page without its slow widgets is not', () => {
  expect(getNewPageData({ pageJSON: [] })).toBeNull();
  expect(getNewPageData({})).toBeNull();
  expect(getNewPageData({ pageJSON: [{ isLazyLoad: true }] })).toEqual([null]);
});

test.each([
  [[], null],
  [[{ type: 'SECTION', isLazyLoad: true }], [null]],
])('the answer %j is an empty page', async (page, widgets) => {
  const standIn = standInAnswering({ 'page/home': page });
  standIn.faults.set({ path: '/portal/page/lazy', kind: 'empty' });
  connectCore(standIn);
  await expect(queryClient.fetchQuery(homePageOf(''))).resolves.toMatchObject({ widgets });
});

test('the page waits five seconds for its slow half, further tries included', async () => {
  const standIn = createStandIn();
  standIn.faults.set({ path: '/portal/page/lazy', kind: 'silent' });
  connectCore(standIn);
  // The clock is replaced before the fetch begins, so that the timers it starts are the ones moved
  // on below.
  jest.useFakeTimers();
  const shown = jest.fn();
  void queryClient.fetchQuery(homePageOf('')).then(shown);
  // After 4900 ms nothing may have come, and at 5100 ms the page must be there, so the limit lies
  // between the two. If each new try started its own five seconds, the second check would fail.
  await jest.advanceTimersByTimeAsync(4900);
  expect(shown).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(shown).toHaveBeenCalledTimes(1);
});
