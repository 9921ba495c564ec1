import { fireEvent, render, screen } from '@testing-library/react-native';

import { ApplyDiscountAccordion } from '@/shared/checkout/ApplyDiscountAccordion';
import { CartText } from '@/shared/checkout/CartText';

import { CouponFailedModal } from './coupons/CouponFailedModal';
import { ExpectedDeliverySection } from './delivery';
import { OrderConfirmedDetails, OrderDetails } from './order';

const press = (text: string) => fireEvent.press(screen.getByText(text));

test.each([
  [{ actualPrice: 699, discountedPrice: 599.5 }, '₹599.5', 1],
  [{ actualPrice: 699, discountedPrice: 0 }, '₹699', 1],
  [{ actualPrice: 699, discountedPrice: 599, freeProduct: true }, 'FREE', 0],
  [{ actualPrice: 0 }, '₹0', 0],
])('an ordered product for %j reads %s and opens %i times', async (pricing, price, openings) => {
  const actions = { onProductCardClick: jest.fn() };
  await render(<OrderDetails orderData={[{ title: 'Serum', pricing }]} actions={actions} />);
  expect(screen.queryByText('Serum')).toBeNull();
  await press('Order Details');
  await press(price);
  expect(actions.onProductCardClick).toHaveBeenCalledTimes(openings);
});

test('a confirmation leaves out what it wasn’t told', async () => {
  await render(<OrderConfirmedDetails name="Meera" orderDetail="7" shippingDetails={['Meera', 'Lake Road']} />);
  expect(screen.root).toHaveTextContent("Here's your order number #7Shipping ToLake Road");
});

test('each way to the support reaches its own action', async () => {
  const heard: string[] = [];
  const actions = { onEmailClick: () => heard.push('mail'), onChatWithUsClick: () => heard.push('chat') };
  await render(<ExpectedDeliverySection actions={actions} />);
  await press('Chat With Us');
  await press('Email');
  expect(heard).toEqual(['chat', 'mail']);
});

test('the wallet’s row tells its label only while it is chosen', async () => {
  const actions = { onDiscountClick: jest.fn() };
  await render(
    <ApplyDiscountAccordion discounts={[{ title: 'Wallet', label: 'Use', discountType: 'wallet', actions }]} />,
  );
  await press('Apply Discount');
  expect(screen.queryByText('USE')).toBeNull();
  await press('Wallet');
  expect(screen.getByText('USE')).toBeOnTheScreen();
  expect(actions.onDiscountClick).toHaveBeenCalledWith('wallet');
});

test.each([
  [undefined, '0 items'],
  [1, '1 item'],
])('a count of %s reads "%s"', async (cartTotalItemCount, count) => {
  await render(<CartText title="Cart" dynamicState={{ cartTotalItemCount }} />);
  expect(screen.root).toHaveTextContent(`Cart - ${count}`);
});

test('the failure’s dialog closes itself, and tells its owner', async () => {
  const closed = jest.fn();
  await render(<CouponFailedModal buttonText="" handleCloseFailedModal={closed} />);
  await press('OK');
  expect(screen.queryByText('Your payment has failed')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);
});
