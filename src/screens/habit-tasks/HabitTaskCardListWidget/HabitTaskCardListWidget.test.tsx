import { render, screen } from '@testing-library/react-native';
import { QueryProvider } from '@testing/queryClient';

import { HabitTaskCardListWidget } from '.';

test('the heading stands, though there are no tasks', async () => {
  const header = { title: { text: 'Two quick wins' } };
  await render(<HabitTaskCardListWidget header={header} data={{ taskListData: [] }} />, { wrapper: QueryProvider });
  expect(screen.getByText('Two quick wins')).toBeOnTheScreen();
});
