import { renderHook } from '@testing-library/react-native';

import { analytics } from '@/utils/analytics';

import { usePersonalizedCards } from '.';

test('what customers do with recommendations is reported with its page', async () => {
  const trigger = jest.spyOn(analytics, 'trigger').mockImplementation();
  const { result, rerender } = await renderHook(usePersonalizedCards, { initialProps: { entryPoint: 'home' } });
  const atHome = result.current;
  await rerender({ entryPoint: 'home' });
  expect(result.current).toBe(atHome);
  await rerender({ entryPoint: 'Shop' });

  atHome.onPersonalizedCardView({ from: 'Hair kit' });
  result.current.onPersonalizedCardClick({ from: 'Hair kit' });
  result.current.onPersonalizedComponentView();
  expect(trigger.mock.calls).toEqual([
    ['Personalized Card Viewed', { cardName: 'Hair kit', entryPoint: 'home' }],
    ['Personalized Card Clicked', { cardName: 'Hair kit', entryPoint: 'Shop' }],
    ['Recommendations Viewed', { type: '', productIds: [], diagnosis: '', page: 'Shop' }],
  ]);
});
