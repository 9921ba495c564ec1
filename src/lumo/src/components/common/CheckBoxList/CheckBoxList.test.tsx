/*
 * Presses rows of a list as a user would and checks what it reports and what it then shows.
 * `Question` plays the host: it stores each reported selection and passes it back as `values`, so
 * a wrong report also spoils the next press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import CheckBoxList, { type ICheckBoxListProps } from '.';

interface IOption {
  id: string;
  text: string;
  isSelected?: boolean;
}

/**
 * Only the capitalised "All of the above" selects the others; the lower-case one is an ordinary
 * option.
 */
const TEXTS = ['Acne', 'Dandruff', 'all of the above', 'All of the above', 'None of the above'];
const OPTIONS: IOption[] = TEXTS.map((text) => ({ id: text, text }));

interface IRowProps extends IOption {
  isLast: boolean;
  onPress: (option: IOption) => void;
}
const Row = ({ id, text, isSelected, isLast, onPress }: IRowProps) => (
  <Text aria-selected={isSelected} testID={isLast ? 'last' : undefined} onPress={() => onPress({ id, text })}>
    {text}
  </Text>
);

const onValueChange = jest.fn();
/**
 * Gives the texts of the latest report, or undefined if there was none.
 */
const reported = () => onValueChange.mock.lastCall?.[0].map(({ text }: IOption) => text);

function Question(props: Partial<ICheckBoxListProps<IOption>>) {
  const [values, setValues] = useState<readonly IOption[]>([]);
  // Set on every render, so the shared mock feeds the state of the question now on screen. Its
  // return value is there to show that the list doesn't depend on it.
  onValueChange.mockImplementation((selection) => {
    setValues(selection);
    return 'whatever a caller returns';
  });
  return (
    <CheckBoxList
      data={OPTIONS}
      values={values}
      onValueChange={onValueChange}
      CheckBoxItemRender={Row}
      multipleSelect
      {...props}
    />
  );
}

const [A, B, LOWER_CASE, ALL, NONE] = TEXTS as [string, string, string, string, string];
// "All" takes every option but "None", and loses its own mark once one of them is released: after
// All and A, only B and the lower-case option remain.
test.each([
  [[A], [A]],
  [
    [A, B],
    [A, B],
  ],
  [[B, A, B], [A]],
  [[A, B, NONE], [NONE]],
  [[NONE, NONE], [NONE]],
  [[NONE, A], [A]],
  [[ALL], [A, B, LOWER_CASE, ALL]],
  [
    [ALL, A],
    [B, LOWER_CASE],
  ],
  [[ALL, ALL], []],
  [[LOWER_CASE], [LOWER_CASE]],
])('presses on %j select %j', async (presses, selection) => {
  await render(<Question />);
  for (const text of presses) await fireEvent.press(screen.getByText(text));
  expect(reported()).toEqual(selection);
  // Reads the marks off the rows, which proves that the selection made its way back through
  // `values`.
  const shown = screen.queryAllByRole('text', { selected: true }).map((row) => row.props.children);
  expect(shown).toEqual(selection);
});

test('a question with one answer', async () => {
  await render(<Question multipleSelect={false} />);
  for (const text of [A, ALL, ALL]) await fireEvent.press(screen.getByText(text));
  // With one answer "All" selects just itself, and a second press doesn't clear it.
  expect(reported()).toEqual([ALL]);
  expect(screen.getByTestId('last')).toHaveTextContent(NONE);
});

test('reports once what is selected from the start', async () => {
  // Calls recorded by earlier tests must not count here.
  onValueChange.mockClear();
  const data = OPTIONS.map((option) => ({ ...option, isSelected: [A, LOWER_CASE].includes(option.text) }));
  const { rerender } = await render(<Question data={data} />);
  // The new data marks nothing as selected, yet this must neither report again nor clear the
  // selection.
  await rerender(<Question data={OPTIONS} />);
  expect(onValueChange).toHaveBeenCalledTimes(1);
  expect(reported()).toEqual([A, LOWER_CASE]);
});
