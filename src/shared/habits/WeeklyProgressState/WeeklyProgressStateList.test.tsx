import { fireEvent, render, screen } from '@testing-library/react-native';

import { WeeklyProgressStateList } from '.';

test('a press selects a day that is open, and the first week stays', async () => {
  const data = [
    { id: 1, day: 'Mon', state: 'completed' },
    { id: 2, day: 'Tue', state: 'INCOMPLETE', active: true },
    { id: 3, day: 'Wed', state: 'INACTIVE' },
  ];
  const onItemClick = jest.fn();
  await render(<WeeklyProgressStateList data={data} actions={{ onItemClick }} />);
  await screen.rerender(<WeeklyProgressStateList data={[]} actions={{ onItemClick }} />);
  for (const day of ['Mon', 'Wed']) await fireEvent.press(screen.getByText(day));
  expect(onItemClick.mock.calls).toEqual([[data[0]]]);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Mon');
});
