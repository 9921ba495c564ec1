import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { PillsV2 } from '.';

const CONCERNS = [
  { id: 1, title: 'Hair <b>fall</b>', slug: 'hair' },
  { id: 2, title: 'Acne', slug: 'skin' },
  { id: 3, slug: 'untitled' },
];

const looks = () =>
  screen
    .getAllByTestId('Typography')
    .map((title) => [
      StyleSheet.flatten(title.props.style).color,
      StyleSheet.flatten(title.parent?.props.style).backgroundColor,
    ]);

const PLAIN = ['#22548A', 'transparent'];
const SELECTED = ['#FFFFFF', '#22548A'];

test('the selected pill stands out, whatever colours the caller gives', async () => {
  const draw = (id: number) => (
    <PillsV2
      data={CONCERNS}
      activeItem={{ id }}
      pillStyles={{ backgroundColor: 'red' }}
      textStyles={{ color: 'red' }}
    />
  );
  await render(draw(2));
  expect(looks()).toEqual([PLAIN, SELECTED]);
  await screen.rerender(draw(9));
  expect(looks()).toEqual([PLAIN, PLAIN]);
});

test('a press reports the item with all its fields, and changes nothing itself', async () => {
  const onPillClicked = jest.fn();
  await render(<PillsV2 data={CONCERNS} activeItem={CONCERNS[0]} actions={{ onPillClicked }} />);
  await userEvent.press(screen.getByText('Acne'));
  await userEvent.press(screen.getByText('Hair fall'));
  expect(onPillClicked.mock.calls).toEqual([
    [{ ...CONCERNS[1], isSelected: false }],
    [{ ...CONCERNS[0], isSelected: true }],
  ]);
  expect(looks()).toEqual([SELECTED, PLAIN]);
});

test('an item without a title keeps its place in the row', async () => {
  await render(<PillsV2 data={CONCERNS.slice(2)} />);
  expect(screen.getByTestId('pillCta')).toHaveStyle({ marginStart: 6, marginEnd: 6 });
  expect(screen.queryByTestId('Typography')).toBeNull();
});

test.each([undefined, null, [], 'pills'])('%j gives no row', async (data) => {
  await render(<PillsV2 data={data as []} />);
  expect(screen.toJSON()).toBeNull();
});
