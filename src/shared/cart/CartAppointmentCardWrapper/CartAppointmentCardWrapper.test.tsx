/*
 * Checks which texts and buttons each type of card puts on the screen, and what the wrapper
 * reports to its caller. The first test renders one card per row and compares all known texts at
 * once, so a text that shows up where it shouldn't fails it as well. The last one follows a single
 * mounted wrapper through several types.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CartAppointmentCardWrapper } from '.';

/**
 * Every text differs from the others, so a match tells which field was shown.
 */
const cardData = {
  title: 'Title',
  selectedTitle: 'Chosen',
  bookButtonLabel: 'Book',
  cancelButtonLabel: 'Cancel',
  buttonLabel: 'View',
  iaLabel: 'At once',
  appointmentDetails: { date: '2 Jan', time: '4 PM', language: 'Hindi' },
};
const SLOT = { date: '1 Jan', slot: '9 AM', language: 'English' };
/**
 * The filter keeps this order, so the expected texts in each row below must follow it too.
 */
const TEXTS = ['Title', 'Chosen', 'Book', 'Cancel', 'View', 'At once', '1 Jan 9 AM', '2 Jan 4 PM', 'English', 'Hindi'];

// The booked appointment shows its own '2 Jan 4 PM' even though a slot is passed. For the pseudo
// type an empty slot offers 'Book', while a filled one offers 'Cancel'.
test.each([
  ['BOOK_APPOINTMENT', SLOT, ['Title', '1 Jan 9 AM', 'English'], true],
  ['BOOK_APPOINTMENT', { ...SLOT, immediate: true }, ['Title', 'At once', 'English'], true],
  ['APPOINTMENT_AVAILABLE', SLOT, ['Title', '2 Jan 4 PM', 'Hindi'], false],
  ['VIEW_PRESCRIPTION', {}, ['Title', 'View'], false],
  ['VIEW_PRESCRIPTION_PARTIAL', {}, ['Title', 'View'], false],
  ['BOOK_APPOINTMENT_PSEUDO_RX', {}, ['Title', 'Book'], false],
  ['BOOK_APPOINTMENT_PSEUDO_RX', SLOT, ['Chosen', 'Cancel', '1 Jan 9 AM', 'English'], false],
  ['UNKNOWN', SLOT, [], false],
])('%s with the slot %j shows %j', async (cardType, bookSlotsData, shown, canEdit) => {
  await render(<CartAppointmentCardWrapper state={{ cardType, cardData, bookSlotsData }} />);
  expect(TEXTS.filter((text) => screen.queryByText(text))).toEqual(shown);
  expect(!!screen.queryByTestId('edit-appointment-button')).toBe(canEdit);
});

test('an instant prescription has a text of its own, where the answer has none that fits', async () => {
  await render(<CartAppointmentCardWrapper state={{ cardType: 'INSTANT_RX', cardData: { callout: { text: {} } } }} />);
  expect(screen.getByText('Get doctor’s prescription after placing the order')).toBeOnTheScreen();
});

// The empty type isn't reported, and taking the skeleton away doesn't report the same type again.
// One mock stands for all three callbacks, so its calls also prove their order: 'sheet' comes
// before the press.
test('each type is reported once, also behind the skeleton, and so is a press', async () => {
  const told = jest.fn();
  const card = (cardType: string, showCartAppointmentCardLoader = false) => (
    <CartAppointmentCardWrapper
      state={{ cardType, cardData, showCartAppointmentCardLoader }}
      actions={{ onAppointmentCardShown: told, onAppointmentCardClick: told, onEditIconClick: () => told('sheet') }}
    />
  );
  await render(card(''));
  await screen.rerender(card('BOOK_APPOINTMENT', true));
  expect(screen.queryByText('Title')).toBeNull();
  expect(told).toHaveBeenCalledTimes(1);
  await screen.rerender(card('BOOK_APPOINTMENT'));
  await fireEvent.press(screen.getByTestId('edit-appointment-button'));
  await screen.rerender(card('INSTANT_RX'));
  expect(told.mock.calls.flat()).toEqual([
    { cardType: 'BOOK_APPOINTMENT' },
    'sheet',
    { buttonLabel: 'Edit' },
    { cardType: 'INSTANT_RX' },
  ]);
});
