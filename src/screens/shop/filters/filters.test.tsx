/*
 * Tests the side bar, the pills and the sheet of options through what they draw: each test renders
 * one of them, fires events on elements found by text, role or label, and checks what the mocked
 * handlers were given. The sheet's tests share one set of options and handlers, and a helper that
 * builds the element with changed state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AsideBar } from './AsideBar';
import Pills, { type IPillBottomSheetProps, type ISheetOption, PillBottomSheet } from './Pills';

/**
 * Throws if the text is missing or there twice, so a press also proves that exactly one such
 * element is drawn.
 */
const press = (text: string) => fireEvent.press(screen.getByText(text));

test('the bar skips an item without a label, and its neighbours keep their places', async () => {
  const onClick = jest.fn();
  const list = [{ name: 'a', label: 'A' }, { name: 'x' }, { name: 'b', label: 'B' }];
  await render(<AsideBar state={{ list, compareKey: 'name', selectedItem: 'b' }} actions={{ onClick }} />);
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  // The selected tab is the second one drawn but the third entry in the list, hence index 2 below.
  await fireEvent.press(screen.getByRole('tab', { selected: true }));
  expect(onClick).toHaveBeenCalledWith(list[2], 2);
});

test('only a selected pill without a chevron has a cross, and neither control presses the pill', async () => {
  const actions = { onClick: jest.fn(), onCancel: jest.fn(), onClickChevron: jest.fn() };
  // Price has a chevron, All hides its cross and New isn't selected, which leaves Kits, at index
  // 3, as the one pill to remove.
  const options = [
    { label: 'Price', isSelected: true, showChevron: true },
    { label: 'All', isSelected: true, hideCrossIcon: true },
    { label: 'New', count: 0 },
    { label: 'Kits', isSelected: true },
  ];
  await render(<Pills state={{ options }} actions={actions} />);
  // The cross acts on touch-down, so the event is pressIn here and a full press for the chevron.
  await fireEvent(screen.getByLabelText(/^Remove/), 'pressIn');
  await fireEvent.press(screen.getByLabelText(/^Options/));
  expect(actions.onCancel).toHaveBeenCalledWith(options[3], 3);
  expect(actions.onClickChevron).toHaveBeenCalledWith(options[0], 0);
  expect(actions.onClick).not.toHaveBeenCalled();
  // Guards the explicit comparison with 0: a bare "count &&" would put the number itself among the
  // children.
  expect(screen.queryByText('0')).toBeNull();
});

describe('the sheet of options', () => {
  const [a, b, c] = ['A', 'B', 'C'].map((label) => ({ label, value: label.toLowerCase() }));
  const actions = { onApply: jest.fn(), onClose: jest.fn() };
  const sheet = (state: IPillBottomSheetProps<ISheetOption>['state']) => (
    <PillBottomSheet state={{ isVisible: true, options: [a!, b!, c!], ...state }} actions={actions} />
  );

  // Each row starts with A and B chosen. With several allowed, A is taken off and C added, which
  // leaves B and C. With one allowed, C replaces the choice, and pressing it again doesn't clear
  // it.
  test.each([
    [true, ['A', 'C'], [b, c]],
    [true, ['Clear All'], []],
    [false, ['A', 'C', 'C'], [c]],
  ])('with isMultiple %s, presses on %j are applied', async (isMultiple, presses, applied) => {
    await render(sheet({ isMultiple, selectedOptions: [a!, b!] }));
    for (const text of [...presses, 'Apply Filter']) await press(text);
    expect(actions.onApply).toHaveBeenLastCalledWith(applied);
    expect(actions.onClose).toHaveBeenLastCalledWith(false);
  });

  test('keeps a choice while its owner draws anew, and forgets it once closed', async () => {
    await render(sheet({ selectedOptions: [] }));
    await press('B');
    // The empty array is a new one with the same content, so a reset on identity alone would lose
    // B.
    await screen.rerender(sheet({ selectedOptions: [] }));
    expect(screen.getByRole('radio', { name: 'B' })).toBeChecked();
    await screen.rerender(sheet({ isVisible: false }));
    await screen.rerender(sheet({}));
    expect(await screen.findByRole('radio', { name: 'B' })).not.toBeChecked();
  });
});
