import { fireEvent, render, screen } from '@testing-library/react-native';

import { BuyNowAppointmentCard } from './BuyNowAppointmentCard';
import { BuyNowFreeGift } from './BuyNowFreeGift';
import { BuyNowPaymentSummary } from './BuyNowPaymentSummary';

const shows = (text: string | RegExp) => screen.queryByText(text) !== null;

const showPrices = (toPay: number, fromWallet: number, saved: number) =>
  render(
    <BuyNowPaymentSummary
      totalPayableAmount={toPay}
      totalSaving={saved}
      amountSummary={[
        { id: 'ITEM_TOTAL', title: 'Item total', value: '₹1,200' },
        { id: 'WALLET_AMOUNT', title: 'Wallet', value: `₹${fromWallet}` },
      ]}
      savingSummary={[]}
    />,
  );

test.each([
  [1200, 0, 0, []],
  [1000, 0, 200, ['₹1200', 'Saved ₹200']],
  [1229, 0, 20, ['Saved ₹20']],
  [600, 600, 0, ['₹1200', '(₹600 used from ZV Wallet)']],
  [0, 1200, 0, ['₹1200', 'Wohoo! ZV Wallet covered your entire order value']],
])('₹%i to pay, ₹%i from the wallet and ₹%i saved', async (toPay, fromWallet, saved, lines) => {
  await showPrices(toPay, fromWallet, saved);
  const shown = screen.queryAllByText(/^₹|Wallet|^Saved ₹\d+$/).map(({ children }) => children[0]);
  expect(shown).toEqual(lines);
  expect(screen.queryByLabelText('Your savings')).toBeNull();
});

test('the rows take the place of the wallet line', async () => {
  await showPrices(600, 600, 0);
  await fireEvent.press(screen.getByLabelText('Price details'));
  expect([shows('Item total'), shows(/used from/)]).toEqual([true, false]);
});

test.each([
  [499, 'A gift ₹499 for you'],
  [undefined, 'A gift for you'],
])('a gift that costs %s', async (productPrice, title) => {
  await render(<BuyNowFreeGift title="A gift ₹#{PRODUCT_PRICE} for you" productPrice={productPrice} />);
  expect(shows(title)).toBe(true);
});

test.each([
  [{ iaAvailable: true }, 'Right away', true],
  [{ iaAvailable: true, isBookSlotDataAvailable: true }, 'At noon', true],
  [{ isBookSlotDataAvailable: true, immediate: true }, 'Right away', true],
  [{ scheduledAppointAvailable: true }, 'At noon', false],
  [{ prescriptionAvailable: true }, undefined, false],
])('the consultation with %j', async (facts, line, hasPen) => {
  await render(
    <BuyNowAppointmentCard
      isRx
      appointmentSubtitle="At"
      appointmentTime="noon"
      scheduledAppointmentSubtitle="Right away"
      editAppointmentImage="https://example.com/pen.png"
      {...facts}
    />,
  );
  expect(['Right away', 'At noon'].find(shows)).toBe(line);
  expect(screen.queryByLabelText('Change the consultation') !== null).toBe(hasPen);
});
