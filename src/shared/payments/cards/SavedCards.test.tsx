/*
 * Renders the list with two cards whose codes differ in length, and plays the customer who
 * chooses, types, pays and closes the keyboard. Mocks record what the list tells its parent, and
 * the parent's answers are played by rendering again with other props. The steps of a test build
 * on each other, so their order matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { type ISavedCardsProps, SavedCards } from './SavedCards';

const VISA = { card_token: 'v', card_brand: 'VISA', card_number: '4111-XXXXXXXX-1111', nickname: 'Salary' };
const AMEX = { card_token: 'a', card_brand: 'AMEX', card_number: '3782-XXXXXXX-0005', name_on_card: 'Meera' };
/**
 * An AMEX code has 4 digits. VISA isn't listed, and "123" is enough for it.
 */
const cardsState = {
  showSavedCards: true,
  cards: [VISA, AMEX],
  cvvLengthOnCardType: { 4: ['AMEX'] },
  VISA: { provider: { VISA: { name: 'Visa' } } },
};

async function show(props: ISavedCardsProps = {}) {
  const calls = {
    handleAccordionToggle: jest.fn(),
    handleOnSavedCardPayDebounce: jest.fn(),
    componentActionsPerform: jest.fn(),
  };
  // Copies `cardsState` for each render, so that a new object with the same cards is part of the
  // test.
  const list = (more?: ISavedCardsProps) => (
    <SavedCards isSavedCardActive amount={499.5} cardsState={{ ...cardsState }} {...calls} {...props} {...more} />
  );
  await render(list());
  return { ...calls, update: (more: ISavedCardsProps) => screen.rerender(list(more)) };
}
const typeCvv = (cvv: string) => fireEvent.changeText(screen.getByTestId('cardCvvInput'), cvv);
const button = () => screen.getByRole('button', { name: 'Pay ₹499.5' });
/**
 * Plays the event on which a field starts to ask for its missing value.
 */
const closeKeyboard = () => act(async () => DeviceEventEmitter.emit('keyboardDidHide'));

test('a card pays once, with a code of its own length, which is then forgotten', async () => {
  const { handleOnSavedCardPayDebounce: pay } = await show();
  await fireEvent.press(screen.getByText('Visa XXXXX-1111'));
  await closeKeyboard();
  expect(screen.getByText('Enter CVV')).toBeOnTheScreen();
  await typeCvv('123');
  expect(button()).toBeEnabled();
  await fireEvent.press(screen.getByText('Meera'));
  // The code outlives the change of card, but its 3 digits are too few for the 4 of AMEX.
  expect(screen.getByTestId('cardCvvInput')).toHaveDisplayValue('123');
  expect(button()).toBeDisabled();

  await typeCvv('1234');
  await fireEvent.press(button());
  // The first press has emptied the code, so this one must not pay again.
  await fireEvent.press(button());
  await closeKeyboard();
  expect(pay.mock.calls).toEqual([[{ ...AMEX, cvv: '1234' }, true, true]]);
  expect(screen.getByTestId('cardCvvInput')).toHaveDisplayValue('');
  // A code that was cleared by paying isn't reported as missing, though the keyboard has closed.
  expect(screen.queryByText('Enter CVV')).toBeNull();
});

test('a press selects the card method too, and the choice ends with it', async () => {
  const props = { isSavedCardActive: false, sectionIndex: 2, paymentInfoMethods: { AMEX: { isDisabled: true } } };
  const { handleAccordionToggle, componentActionsPerform, update } = await show(props);
  // AMEX is disabled, so this press does nothing and the only toggle comes from the next one.
  await fireEvent.press(screen.getByText('Meera'));
  await fireEvent.press(screen.getByText('Salary'));
  expect(handleAccordionToggle.mock.calls).toEqual([[2, expect.any(Function)]]);
  await update({ isSavedCardActive: true });
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Salary/);
  // Losing the method drops the choice, so getting it back selects no card.
  await update({ isSavedCardActive: false });
  await update({ isSavedCardActive: true });
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  // With no choice left, the preselection falls on the first card.
  await update({ isSavedCardActive: true, preselectFirstCard: true, isCardMethodAtIndexZero: true });
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Salary/);
  // One report for all these renders, because the tokens stayed the same.
  expect(componentActionsPerform.mock.calls).toEqual([['SAVED_CARDS']]);
});

test('cards that the configuration hides are neither shown nor reported', async () => {
  const { componentActionsPerform } = await show({ cardsState: { ...cardsState, showSavedCards: false } });
  expect(screen.queryByText('Salary')).toBeNull();
  expect(componentActionsPerform).not.toHaveBeenCalled();
});
