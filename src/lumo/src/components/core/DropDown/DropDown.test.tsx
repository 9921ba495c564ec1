import { fireEvent, render, screen } from '@testing-library/react-native';

import DropDown, { type IDropDownProps } from '.';

const CONCERNS = {
  label: 'Concern',
  options: [
    { label: 'All', value: '' },
    { label: 'Hair fall', value: 'hair' },
  ],
};

test('a choice closes the list and is reported; opening alone is not one', async () => {
  const onOpen = jest.fn();
  const onSelect = jest.fn();
  const draw = (value?: string) => <DropDown config={CONCERNS} value={value} onOpen={onOpen} onSelect={onSelect} />;
  await render(draw());
  await fireEvent.press(screen.getByRole('combobox', { name: 'Concern' }));
  expect(onOpen).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(onSelect).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByRole('radio', { name: 'Hair fall' }));
  expect(onSelect.mock.calls).toEqual([['hair', 1]]);
  expect(screen.queryByRole('radio')).toBeNull();

  await screen.rerender(draw('hair'));
  await fireEvent.press(screen.getByRole('combobox', { name: 'Concern, Hair fall' }));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Hair fall');
});

test.each([undefined, null, {}, [null, {}, { label: { en: 'Hair' }, value: 'hair' }]])(
  'the options %j make an empty list',
  async (options) => {
    await render(<DropDown config={{ label: 'Concern', options: options as IDropDownProps['config']['options'] }} />);
    await fireEvent.press(screen.getByRole('combobox'));
    expect(screen.getAllByText('Concern')).toHaveLength(2);
    expect(screen.queryByRole('radio')).toBeNull();
  },
);
