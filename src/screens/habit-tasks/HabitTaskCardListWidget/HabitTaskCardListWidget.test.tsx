import { render, screen } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { HabitTaskCardListWidget } from '.';

test.each([
  [[{ id: 1, status: 'INCOMPLETE', title: { text: 'Walk' } }], true],
  [[], false],
  [['walk'], false],
])('the title stands over tasks alone: %j', async (taskListData, isShown) => {
  const header = { title: { text: 'Two quick wins' } };
  await render(<HabitTaskCardListWidget header={header} data={{ taskListData }} />, { wrapper: QueryProvider });
  expect(!!screen.queryByText('Two quick wins')).toBe(isShown);
});
