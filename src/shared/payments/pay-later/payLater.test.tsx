/*
 * Renders the two components with real theme and shape code and checks what the customer sees:
 * amounts and dates of the instalments, and the UPI id as it is handed over. The date tests freeze
 * the clock, because the modal reads today's date while rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { AddNewUpi, SimplePayModal } from '.';

test.each([
  [1000, '₹333.33'],
  ['500', '₹166.67'],
  [100.5, '₹33.5'],
])('%p is paid in thirds of %s, whose dates run on into the next year', async (totalAmount, third) => {
  // Months count from zero, so this is 5 November, and two months on is January.
  jest.useFakeTimers({ now: new Date(2026, 10, 5) });
  const transactions = [{ id: 1, label: 'First' }, { id: 2, label: 'Second' }, { id: 3 }];
  await render(<SimplePayModal showModal totalAmount={totalAmount} data={{ subtext: 'a month', transactions }} />);
  // The match is on the whole text, so the heading with its subtext isn't counted among the three
  // rows.
  expect(screen.getAllByText(third)).toHaveLength(3);
  for (const line of [`${third} a month`, 'First Dec 05', 'Second Jan 05']) screen.getByText(line);
  jest.useRealTimers();
});

test('an instalment falls on no day that its month lacks', async () => {
  // One month after 31 January has to fall on the last day of February.
  jest.useFakeTimers({ now: new Date(2027, 0, 31) });
  await render(<SimplePayModal showModal data={{ transactions: [{ id: 1, label: 'First' }] }} />);
  expect(screen.getByText('First Feb 28')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('a UPI id is handed over as it was typed, and an empty one never', async () => {
  const onVerifyNow = jest.fn();
  await render(<AddNewUpi isVisible actions={{ onVerifyNow }} />);
  expect(screen.getByRole('button', { name: 'Verify Now' })).toBeDisabled();
  await fireEvent.changeText(screen.getByPlaceholderText('abc123@bank'), 'Meera@bank ');
  await fireEvent.press(screen.getByText('Verify Now'));
  expect(onVerifyNow.mock.calls).toEqual([['Meera@bank ']]);
});
