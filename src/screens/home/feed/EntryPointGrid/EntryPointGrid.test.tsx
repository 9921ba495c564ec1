import { fireEvent, render, screen } from '@testing-library/react-native';

import { useAppActions } from '@/actions';

import { EntryPointGridContainer } from '.';

jest.mock('@/actions');
const handleAppAction = jest.fn();
jest.mocked(useAppActions).mockReturnValue({ handleAppAction } as never);

test('a row does what it is for, and one without an action does nothing', async () => {
  const items = [
    { title: 'Shop', action: 'APP_NAV', actionData: { path: 'Shop' } },
    { title: 'Orders', action: 'APP_NAV', actionData: 'orders' as never, analyticsPayload: { eventName: 'Orders' } },
    { title: 'Soon' },
    { icon: 'https://a.example/icon' },
  ];
  await render(<EntryPointGridContainer data={{ items }} />);
  const [grid] = screen.container.queryAll(({ props }) => !!props.onLayout);
  await fireEvent(grid!, 'layout', { nativeEvent: { layout: { width: 328 } } });
  const rows = screen.getAllByLabelText('entryPointCta');
  expect(rows).toHaveLength(4);
  for (const row of rows) await fireEvent.press(row);
  expect(handleAppAction.mock.calls).toEqual([
    [{ action: 'APP_NAV', actionData: { path: 'Shop' }, analyticsPayload: {} }],
    [{ action: 'APP_NAV', actionData: {}, analyticsPayload: { eventName: 'Orders' } }],
  ]);
});

test.each([{ items: [] }, undefined])('its title stands also over %j', async (data) => {
  await render(<EntryPointGridContainer header={{ title: { text: 'Go to' } }} data={data} />);
  expect(screen.getByText('Go to')).toBeVisible();
});
