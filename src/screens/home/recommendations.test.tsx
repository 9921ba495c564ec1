import { standInAnswering } from '@testing/answering';
import { propertiesOf } from '@testing/events';
import { mountApp } from '@testing/mountApp';

import { EVENT_MAP } from '@/utils/analytics';

test('recommendations on the home page are reported as seen there', async () => {
  const items = [{ sku: 'ZV1', urlKey: 'oil', title: 'Hair Oil' }];
  const widgets = [
    { type: 'RECCO_CAROUSEL', data: { props: { widgetData: { data: { carousel: { items } } } } } },
    { type: 'PRODUCT_GRID', data: { props: { widgetData: { data: items, isRecommendedProducts: true } } } },
  ];
  const app = await mountApp({ standIn: standInAnswering({ 'page/home': widgets }) });
  await app.pass(1000);
  const reports = await propertiesOf(EVENT_MAP.RECOMMENDEDATIONS_VIEWED);
  expect(reports).toMatchObject([{ Page: 'home' }, { Page: 'home' }]);
});
