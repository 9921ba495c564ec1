/*
 * Renders the whole card and checks which footer records give a button that can be pressed, and
 * which fields of the header and body end up as texts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import CoachCard from '.';

const onCtaClick = jest.fn();
beforeEach(() => jest.clearAllMocks());

// `isEnabled: false` alone blocks the press; a missing label or `isEnabled` does not.
test.each([
  [{ label: 'Log <b>breakfast</b>' }, true],
  [{ label: 'Log', isEnabled: false }, false],
  [{}, true],
])('a button %j', async (state, canBePressed) => {
  const cta = { firstAction: { action: 'ENDPOINT' }, ...state };
  await render(<CoachCard footer={{ cta }} actions={{ onCtaClick }} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(onCtaClick.mock.calls).toEqual(canBePressed ? [[cta]] : []);
});

test.each([
  [{}, []],
  [{ header: { title: 'Kavita', status: '', cardStatus: {} }, body: { banner: { text: '' } } }, ['Kavita', ' ']],
  [{ header: { cardStatus: { text: '' } }, body: { text: 'Eat <i>almonds</i>' } }, ['Eat almonds']],
])('a card shows only what it has: %j', async (card, texts) => {
  await render(<CoachCard {...card} />);
  expect(screen.queryAllByTestId('Typography')).toHaveLength(texts.length);
  // The identity normalizer keeps the library from trimming the lone space, which is the badge of
  // a `cardStatus` without `text`.
  for (const text of texts) expect(screen.getByText(text, { normalizer: (it) => it })).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});
