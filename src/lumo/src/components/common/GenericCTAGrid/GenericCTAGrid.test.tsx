/*
 * Checks that the grid passes presses on its cards to the page together with its own analytics,
 * and that it draws nothing without cards.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import GenericCTAGrid from '.';

test('a card hands its call to action to the page, with the grid’s analytics', async () => {
  const onConsultCardClicked = jest.fn();
  const state = { ctaText: 'Talk', action: 'CALL', actionData: { id: 1 }, eventData: { from: 'card' } };
  await render(
    <GenericCTAGrid
      ctaCardData={[{ state }, {}]}
      analytics={{ eventData: { from: 'grid' } }}
      actions={{ onConsultCardClicked }}
    />,
  );
  for (const card of screen.getAllByRole('button')) await fireEvent.press(card);
  // The grid's `eventData` replaces the card's as a whole; the two are not merged. The second card
  // has no state, so its other fields are the card's defaults.
  expect(onConsultCardClicked.mock.calls).toEqual([
    [{ ctaText: 'Talk', action: 'CALL', actionData: { id: 1 }, eventData: { from: 'grid' } }],
    [{ ctaText: '', action: '', actionData: {}, eventData: { from: 'grid' } }],
  ]);
});

test('no cards, no row', async () => {
  await render(<GenericCTAGrid />);
  expect(screen.toJSON()).toBeNull();
});
