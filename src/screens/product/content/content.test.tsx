/*
 * Tests the accordion's markup, the tabs and the variants. The components get their data through
 * their shapes, as loosely typed input, so the tests cover the conversion together with the
 * drawing. Presses go through the rendered tree, and the checks look at visible texts, roles and
 * calls to the action.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { accordionTextOf } from './Ingredients/accordionTexts';
import { tabsWidget, TabsWidget } from './TabsWidget';
import { productVariations, Variants } from './Variants';

const fact = (title: string) => ({ title, content: 'text' });

// The rows cover two items, one item that outranks contents, contents alone, and an entry with
// nothing in it.
test.each([
  [
    { items: [fact('A'), fact('B')] },
    '<span><strong>A</strong> <p>text</p><br/><br/><strong>B</strong> <p>text</p><br/></span>',
  ],
  [{ items: [fact('A')], contents: ['unused'] }, '<span><strong>A</strong> <p>text</p></span>'],
  [{ items: [], contents: ['a', 'b'] }, '<span><p>a</p><br/><p>b</p></span>'],
  [{}, ''],
])('the text of the ingredients’ entry %j', (entry, text) => expect(accordionTextOf(entry)).toBe(text));

test('tabs without a text are left out, and another list starts at its first', async () => {
  // The keys are numbers on purpose of the input alone; the shape decides what becomes of them.
  // The exclamation mark is for the type, which allows the shape to give no result.
  const tabsOf = (...contents: string[]) => (
    <TabsWidget {...tabsWidget({ tabs: contents.map((content, key) => ({ key, label: `Tab ${key}`, content })) })!} />
  );
  // The first text is blank, so Tab 1 is the first one left and its text shows without a press.
  await render(tabsOf('  ', 'Use', 'Storage'));
  expect(screen.queryByText('Tab 0')).toBeNull();
  expect(screen.getByText('Use')).toBeVisible();
  await fireEvent.press(screen.getByText('Tab 2'));
  expect(screen.getByText('Storage')).toBeVisible();
  expect(screen.queryByText('Use')).toBeNull();

  // Tab 2 was chosen before. The new list holds new objects, so the choice lapses and Tab 0, which
  // now has a text, is selected.
  await screen.rerender(tabsOf('Maker', 'Use', 'Storage'));
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Tab 0');
});

describe('Variants', () => {
  // The weights are 1 to 3 for size and 10 or 20 for scent, so a sum tells which pair it stands
  // for. One mapping weight is a string, to show that the shape converts it, and 12 occurs twice,
  // to show that the first row wins.
  const variations = {
    isEnabled: true,
    errorMessage: 'Not to be had',
    variants: [
      {
        label: 'Size',
        optionType: 'size',
        options: [
          { label: 'Small', weight: 1, isSelected: true },
          { label: 'Large', weight: 2 },
          { label: 'Huge', weight: 3 },
        ],
      },
      {
        label: 'Scent',
        optionType: 'scent',
        options: [
          { label: 'Mint', weight: 10, isSelected: true },
          { label: 'Rose', weight: 20, image: 'https://pictures.test/rose.png' },
        ],
      },
    ],
    weightMapping: [
      { weight: 11, urlKey: 'small-mint' },
      { weight: '12', urlKey: 'large-mint', diagnosisData: { stage: ['2'] } },
      { weight: 12, urlKey: 'never' },
      { weight: 21, urlKey: 'small-rose' },
    ],
  };

  // Each row gives the pressed option, the expected calls and the number of messages. Large makes
  // 2 + 10 = 12 and Rose 1 + 20 = 21. Small is already selected, so nothing happens. Huge makes
  // 13, which has no product.
  test.each([
    ['Large', [['large-mint', 'size', 'Large', 2, { stage: ['2'] }]], 0],
    ['Rose', [['small-rose', 'scent', 'Rose', 2, undefined]], 0],
    ['Small', [], 0],
    ['Huge', [], 2],
  ])('a press on %s', async (name, calls, errors) => {
    const onVariantClick = jest.fn();
    await render(<Variants productVariations={productVariations(variations)} actions={{ onVariantClick }} />);
    await fireEvent.press(screen.getByRole('radio', { name }));
    expect(onVariantClick.mock.calls).toEqual(calls);
    // Huge expects two messages, because the text appears under both groups.
    expect(screen.queryAllByText('Not to be had')).toHaveLength(errors);
  });

  test('draws nothing unless it is enabled', async () => {
    await render(<Variants productVariations={productVariations({ ...variations, isEnabled: false })} />);
    expect(screen.queryByText('Size')).toBeNull();
  });
});
