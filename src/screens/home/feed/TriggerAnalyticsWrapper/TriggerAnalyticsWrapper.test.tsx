/*
 * Checks that the wrapper records nothing for an empty name, then records the first real name and
 * ignores a later one.
 */
import { render, screen } from '@testing-library/react-native';
import { takeEvents } from '@testing/events';

import { TriggerAnalyticsWrapper } from '.';

test('an event is recorded once, as soon as it has a name', async () => {
  await render(<TriggerAnalyticsWrapper eventName="" />);
  expect(await takeEvents()).toEqual([]);
  await screen.rerender(<TriggerAnalyticsWrapper eventName="Page Served" analyticsData={{ variant: 'b' }} />);
  // Name and data both change, so the effect runs again; the remembered askedAt, unchanged between
  // these renders, is what holds the second event back.
  await screen.rerender(<TriggerAnalyticsWrapper eventName="Page Left" analyticsData={{}} />);
  expect(await takeEvents()).toEqual([['Page Served', { variant: 'b' }]]);
});
