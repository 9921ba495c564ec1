import { render, screen } from '@testing-library/react-native';

import { type ITransactionEntry, WalletTransaction, WalletTransactionItem } from '.';

test.each<[ITransactionEntry, string]>([
  [{ cashbackPoints: 150, redeemedDate: '2 Mar' }, '2 Mar+₹150'],
  [{ cashbackPoints: -150, redeemedDate: '', orderId: 'A1' }, 'Order No# A1-₹150'],
  [{ cashbackPoints: 0 }, 'No Date-₹0'],
  [{}, 'No Date'],
])('%j reads "%s"', async (entry, line) => {
  await render(<WalletTransactionItem {...entry} />);
  expect(screen.root).toHaveTextContent(line);
});

test('without transactions there is no header either', async () => {
  await render(<WalletTransaction transactions={[]} />);
  expect(screen.toJSON()).toBeNull();
});
