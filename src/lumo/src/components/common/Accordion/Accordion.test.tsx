import { fireEvent, render, screen } from '@testing-library/react-native';

import Accordion, { type IAccordionProps } from '.';

const items = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ title: `Title ${index}`, text: `Text ${index}` }));
const THREE = items(3);

const press = (index: number) => fireEvent.press(screen.getByText(`Title ${index}`));
const open = () => screen.queryAllByText(/^Text/).map((text) => Number(text.props.children?.[0]?.slice(5)));

test.each<[string, Partial<IAccordionProps>, number[], number[]]>([
  ['one at a time', {}, [1, 2], [2]],
  ['closed again', {}, [1, 1], []],
  ['several', { multipleOpen: true }, [0, 1], [0, 1]],
  ['several, one closed again', { multipleOpen: true }, [0, 1, 0], [1]],
  ['open at first', { defaultOpen: 1 }, [], [1]],
  ['open at first, by a text', { defaultOpen: '0' }, [], [0]],
  ['the number 0 opens none', { defaultOpen: 0 }, [], []],
  ['past the end', { defaultOpen: 3 }, [], []],
])('%s', async (_, props, presses, expected) => {
  await render(<Accordion items={THREE} {...props} />);
  for (const index of presses) await press(index);
  expect(open()).toEqual(expected);
});

test.each([
  ['product', [1]],
  ['Product', [0]],
  [undefined, [0]],
])('on the page %s more items leave open %j', async (pageType, expected) => {
  const { rerender } = await render(<Accordion items={THREE} pageType={pageType} defaultOpen="0" />);
  await press(1);
  await rerender(<Accordion items={items(5)} pageType={pageType} defaultOpen="0" />);
  expect(open()).toEqual(expected);
});

test('a number is no title', async () => {
  await render(<Accordion items={[{ title: 7 as never }]} />);
  expect(screen.getByTestId('Typography')).toHaveTextContent('');
});

test('a report shows its paragraphs in place of the text', async () => {
  await render(
    <Accordion
      items={[{ title: 'Title', text: 'Text 0', contents: ['One', 'Two'] }]}
      defaultOpen="0"
      hasReportPageProp
    />,
  );
  expect(screen.getByText('One')).toBeVisible();
  expect(screen.getByText('Two')).toBeVisible();
  expect(open()).toEqual([]);
});
