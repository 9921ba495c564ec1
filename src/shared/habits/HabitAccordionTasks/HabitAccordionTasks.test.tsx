import { fireEvent, render, screen } from '@testing-library/react-native';

import { HabitAccordionTasksList } from '.';

const rows = (count: number) => Array.from({ length: count }, (_, row) => ({ progress: `Row ${row}` }));
const shownRows = () => screen.queryAllByText(/^Row \d$/).length;

test.each([
  [3, true, 3, undefined],
  [5, true, 3, '+ 2 More'],
  [5, false, 5, undefined],
])('of %i rows in a card that folds: %s, %i show', async (count, isAccodion, shown, toggle) => {
  await render(
    <HabitAccordionTasksList
      isAccodion={isAccodion}
      progressRecord={[{ isAccodion: !isAccodion, list: rows(count) }]}
    />,
  );
  expect([shownRows(), screen.queryByText(/More/)?.props.children]).toEqual([shown, toggle]);
});

test('the folded rows open and close, and a hidden or empty block shows no heading', async () => {
  const blocks = [{ list: rows(5) }, { title: 'Hidden', isCollapsible: true, list: rows(1) }, { title: 'Empty' }];
  await render(<HabitAccordionTasksList isAccodion progressRecord={blocks} />);
  await fireEvent.press(screen.getByText('+ 2 More'));
  expect(shownRows()).toBe(5);
  await fireEvent.press(screen.getByText('- 2 Less'));
  expect(shownRows()).toBe(3);
  expect(screen.queryByText(/Hidden|Empty/)).toBeNull();
});

test('a tick flips unless it is disabled, and follows what the back end sends next', async () => {
  const card = (isChecked: boolean) => {
    const list = [
      { isCheckBox: true, progress: 'Free', checkBox: { type: 'icon' } },
      { isCheckBox: true, progress: 'Fixed', checkBox: { type: 'icon', isDisable: true, isChecked } },
      { isCheckBox: true, progress: 'Without id and type' },
    ];
    return <HabitAccordionTasksList progressRecord={[{ list }]} />;
  };
  const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).map((box) => box.props.accessibilityLabel);
  await render(card(false));
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
  for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);
  expect(ticked()).toEqual(['Free']);
  await screen.rerender(card(true));
  expect(ticked()).toEqual(['Free', 'Fixed']);
});
