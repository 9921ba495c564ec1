/*
 * Checks that the operations stay the same objects for one page, and that each set reports the
 * page it was made for.
 */
import { renderHook } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { usePersonalizedCards } from '.';

test('what customers do with recommendations is reported with its page', async () => {
  const { result, rerender } = await renderHook(usePersonalizedCards, { initialProps: { entryPoint: 'home' } });
  const atHome = result.current;
  await rerender({ entryPoint: 'home' });
  expect(result.current).toBe(atHome);
  await rerender({ entryPoint: 'Shop' });

  // The set kept from before still reports "home" although the hook has moved on to "Shop",
  // because each set closes over its own `entryPoint`.
  atHome.onPersonalizedCardView({ from: 'Hair kit' });
  result.current.onPersonalizedCardClick({ from: 'Hair kit' });
  result.current.onPersonalizedComponentView();
  expect(await takeEvents()).toEqual([
    ['Personalized Card Viewed', { 'Card Name': 'Hair kit', 'Entry Point': 'home' }],
    ['Personalized Card Clicked', { 'Card Name': 'Hair kit', 'Entry Point': 'Shop', Source: 'Hair kit' }],
    ['Recommendations Viewed', { Type: '', 'Product Ids': [], Diagnosis: '', Page: 'Shop' }],
  ]);
});
