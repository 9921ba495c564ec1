import { fireEvent, render, screen } from '@testing-library/react-native';

import CustomMaterialMenu from '.';

const LABELS = ['Know More', 'Book Again', 'Cancel'];
const entries = (count: number, action = jest.fn()) =>
  LABELS.slice(0, count).map((label) => ({ id: label, label, action: () => action(label) }));
const isOpen = () => screen.queryByRole('menu') !== null;

test('an entry does its work and closes the menu; leaving the menu does nothing', async () => {
  const action = jest.fn();
  await render(<CustomMaterialMenu menu={{ menuText: 'More' }} menuItems={entries(2, action)} />);
  expect(isOpen()).toBe(false);
  await fireEvent.press(screen.getByText('More'));
  await fireEvent.press(screen.getByTestId('backdrop'));
  expect([isOpen(), action.mock.calls]).toEqual([false, []]);

  await fireEvent.press(screen.getByText('More'));
  await fireEvent.press(screen.getByText('Book Again'));
  expect([isOpen(), action.mock.calls]).toEqual([false, [['Book Again']]]);
});

test.each([
  [0, 0],
  [1, 0],
  [3, 2],
])('%d entries have %d lines between them', async (count, lines) => {
  await render(<CustomMaterialMenu menu={{ menuText: 'More' }} menuItems={entries(count)} />);
  await fireEvent.press(screen.getByText('More'));
  expect(screen.queryAllByTestId('menuDivider')).toHaveLength(lines);
});

test.each([undefined, { isIcon: true, iconUrl: '' }])('with %j there is nothing to press', async (menu) => {
  await render(<CustomMaterialMenu menu={menu} menuItems={entries(1)} />);
  expect(screen.queryByRole('button')).toBeNull();
});
