/*
 * Checks three behaviours of the recharge blocks through what they render: how the amount field
 * cleans typed text, how the offer list holds its highlight, and which handler a press on a row
 * reaches.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { InputField, OfferItemsList, ShowMore } from './WalletRechargeBlocks';

test.each([
  ['007', '7'],
  ['', '0'],
  ['1,500', '1500'],
])('the field hands on "%s" as "%s"', async (typed, amount) => {
  const setInputTextValue = jest.fn();
  await render(<InputField inputText="5" actions={{ setInputTextValue }} />);
  await fireEvent.changeText(screen.getByLabelText('Amount'), typed);
  expect(setInputTextValue.mock.calls).toEqual([[amount]]);
});

test('the offer last pressed is highlighted, until a new list comes', async () => {
  const offers = () => [1000, 2000].map((id) => ({ id, offerAmount: id, active: id === 1000 }));
  // Kept in one variable because a press is remembered only while the same array comes in; calling
  // offers() again gives equal data in a new array, which resets the highlight.
  const data = offers();
  const highlighted = () => screen.getByRole('button', { selected: true });
  await render(<OfferItemsList data={data} />);
  await fireEvent.press(screen.getByText('2000'));
  await screen.rerender(<OfferItemsList data={data} />);
  expect(highlighted()).toHaveTextContent('2000');
  await screen.rerender(<OfferItemsList data={offers()} />);
  expect(highlighted()).toHaveTextContent('1000');
});

test("a row's end text has a press of its own", async () => {
  const pressed = jest.fn();
  const actions = { onContainerClick: pressed, onEndTextClick: pressed };
  await render(
    <ShowMore startText="Offers" endText="All" containerActions="row" endTextActions="end" actions={actions} />,
  );
  await fireEvent.press(screen.getByText('All'));
  await fireEvent.press(screen.getByText('Offers'));
  // Exactly two calls also prove that a press on the end text does not reach the row's handler as
  // well.
  expect(pressed.mock.calls).toEqual([['end'], ['row']]);
});
