import { render, screen } from '@testing-library/react-native';

import { recordOnAllAnalyticsSelective } from '@/utils/analytics';

import { TriggerAnalyticsWrapper } from '.';

jest.mock('@/utils/analytics');

test('an event is recorded once, as soon as it has a name', async () => {
  await render(<TriggerAnalyticsWrapper eventName="" />);
  expect(recordOnAllAnalyticsSelective).not.toHaveBeenCalled();
  await screen.rerender(<TriggerAnalyticsWrapper eventName="Page Served" analyticsData={{ variant: 'b' }} />);
  await screen.rerender(<TriggerAnalyticsWrapper eventName="Page Left" analyticsData={{}} />);
  expect(jest.mocked(recordOnAllAnalyticsSelective).mock.calls).toEqual([
    ['Page Served', { variant: 'b' }, { MIXPANEL: true }],
  ]);
});
