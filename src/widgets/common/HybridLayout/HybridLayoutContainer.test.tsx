import { fireEvent, render, screen } from '@testing-library/react-native';

import { HybridLayout } from '.';

const mockSwitch = jest.fn();
jest.mock('@/actions', () => ({ useEventSwitch: () => ({ onEventSwitch: mockSwitch }) }));

const actionData = { path: 'Cart' };
const analyticsData = { eventName: 'Tile Clicked' };

test.each([
  [
    { action: 'APP_NAV', actionData, analyticsData },
    [
      ['APP_NAV', actionData],
      ['TRIGGER_EVENTS', analyticsData],
    ],
  ],
  [{ analyticsData }, [['TRIGGER_EVENTS', analyticsData]]],
  [{ actionData }, []],
])('a press on %j runs %j', async (fields, calls) => {
  mockSwitch.mockClear();
  await render(<HybridLayout data={{ items: [{ title: 'Tile', ...fields }] }} />);
  await fireEvent.press(screen.getByText('Tile'));
  expect(mockSwitch.mock.calls).toEqual(calls);
});

test.each([[undefined], [{ items: [] }], [{ items: 'none' as never }]])('%j stands under no title', async (data) => {
  await render(<HybridLayout header={{ title: { text: 'Community' } }} data={data} />);
  expect(screen.toJSON()).toBeNull();
});
