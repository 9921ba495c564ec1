/*
 * Renders pieces of the search by themselves, without the app or a server: the trending chips, the
 * product card, and the mapping from raw hits to cards. The checks compare the handler's calls and
 * the texts on the screen.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SearchProductCard } from './SearchProductCard';
import { TrendingSearch } from './TrendingSearch';
import { useSearchHitMapping } from './useSearchHitMapping';

test('a second press on the selected chip takes it back', async () => {
  const onTrendingSearchItemSelect = jest.fn();
  await render(<TrendingSearch data={['Acne', 'Sleep']} actions={{ onTrendingSearchItemSelect }} />);
  for (const term of ['Acne', 'Sleep', 'Sleep']) await fireEvent.press(screen.getByText(term));
  expect(onTrendingSearchItemSelect.mock.calls).toEqual([
    ['Acne', 0],
    ['Sleep', 1],
    ['', 1],
  ]);
});

const tag = { label: 'New' };
// Reviews or a tag fill the line when they come alone; with both, neither text is shown.
test.each([
  [{ reviews: 120 }, ['Based on 120 reviews']],
  [{ tag }, ['New']],
  [{ reviews: 120, tag }, []],
])('the top line of a card with %j', async (card, line) => {
  await render(<SearchProductCard title="Serum" {...card} />);
  expect(screen.queryAllByText(/New|Based on/).map(({ props }) => props.children)).toEqual(line);
});

/**
 * A hook can run only while a component renders, so this small one carries the mapping into the
 * test.
 */
function Hits({ hits }: { hits: Parameters<typeof useSearchHitMapping>[0] }) {
  return useSearchHitMapping(hits).mappedHits.map((card) => <SearchProductCard key={card.urlKey} {...card} />);
}

test('a hit without SKU, score or discount shows none of them, and one without a page is left out', async () => {
  // A score that isn't a number counts as missing, and a discount of 0 gives an empty text. The
  // second hit has no `prod_id`, which the mapping needs, so it gets no card.
  const bare = { prod_id: 'serum', prod_name: 'Serum', mrp: 500, rating_score: 'good', discount: 0, __position: 1 };
  await render(<Hits hits={[bare, { prod_name: 'Nowhere', __position: 2 }]} />);
  // The pattern finds each text with at least one character, so an extra label, such as a
  // button's, would fail the test.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Serum', '₹', '500']);
});
