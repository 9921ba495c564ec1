/*
 * Checks the name by which a screen reader finds the rail: its title, or 'Confirm' where the title
 * is empty.
 */
import { render, screen } from '@testing-library/react-native';

import { SwipeRail } from './SwipeRail';

test.each([
  ['Swipe to book', 'Swipe to book'],
  ['', 'Confirm'],
])('a rail with the title "%s" is spoken as "%s"', async (title, name) => {
  await render(<SwipeRail title={title} onSwiped={jest.fn()} />);
  expect(screen.getByRole('button', { name })).toBeTruthy();
});
