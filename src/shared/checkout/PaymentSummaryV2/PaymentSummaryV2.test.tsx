import { fireEvent, render, screen } from '@testing-library/react-native';

import { PaymentSummaryV2, PaymentSummaryV2BS } from '.';

const BILL = {
  title: 'Price Details',
  lineItems: [
    { label: 'Items', value: '₹500', subText: 'With taxes' },
    { label: 'Fee', billingSummary: false },
    { label: 'Gift', paymentSummary: false },
    { label: 'Rule', isSeparator: true },
  ],
  bottomCallout: { text: 'Saved' },
};
const TEXTS = ['With taxes', 'Fee', 'Gift', 'Rule', 'Saved'];

test.each([
  [{}, ['With taxes', 'Fee', 'Gift', 'Saved']],
  [{ isBillingSummary: true, hideBottomCallout: true }, ['With taxes', 'Gift']],
  [{ isPaymentSummary: true }, ['With taxes', 'Fee', 'Saved']],
  [{ isBillingSummary: true, isPaymentSummary: true }, ['With taxes', 'Saved']],
])('with %j the bill shows %j', async (mode, shown) => {
  await render(<PaymentSummaryV2 state={BILL} {...mode} />);
  expect(TEXTS.filter((text) => screen.queryByText(text))).toEqual(shown);
});

test('a bill without lines has no heading either', async () => {
  await render(<PaymentSummaryV2 state={{ ...BILL, lineItems: [] }} />);
  expect(screen.toJSON()).toBeNull();
});

test('the sheet keeps to its mode, and asks its owner to close it', async () => {
  const close = jest.fn();
  const crossIcon = 'https://images.example/cross.svg';
  await render(
    <PaymentSummaryV2BS isOpen isPaymentSummary billingSummary={BILL} crossIcon={crossIcon} onModalClose={close} />,
  );
  expect([await screen.findByText('Fee'), screen.queryByText('Gift')]).toEqual([expect.anything(), null]);
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!);
  expect(close).toHaveBeenCalledTimes(1);
});
