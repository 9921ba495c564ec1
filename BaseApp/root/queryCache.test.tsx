import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { announceCustomer, resetCustomer } from '@/session/customer';

import { queryCache, startQueryCache } from './queryCache';

queryCache.setDefaultOptions({ queries: { gcTime: Infinity } });

let customer = 'Asha';
function Orders() {
  const { data = 'nothing' } = useQuery({ queryKey: ['orders'], queryFn: async () => `orders of ${customer}` });
  return <Text>{data}</Text>;
}

test('nothing that a customer was answered is left for the next one', async () => {
  startQueryCache();
  queryCache.setQueryData(['profile'], 'Asha');
  const wallet = Promise.withResolvers<string>();
  const late = queryCache.fetchQuery({ queryKey: ['wallet'], queryFn: () => wallet.promise });
  const outcome = late.catch(() => 'abandoned');
  await render(
    <QueryClientProvider client={queryCache}>
      <Orders />
    </QueryClientProvider>,
  );
  expect(await screen.findByText('orders of Asha')).toBeTruthy();

  customer = 'Ravi';
  await act(resetCustomer);
  wallet.resolve('₹ 40 of Asha');
  expect(await outcome).toBe('abandoned');
  expect(await screen.findByText('orders of Ravi')).toBeTruthy();
  expect(
    JSON.stringify(
      queryCache
        .getQueryCache()
        .getAll()
        .map(({ state }) => state.data),
    ),
  ).toBe('["orders of Ravi"]');
});

test('what was refused to a guest is asked for again after the login', async () => {
  let isGuest = true;
  function Wallet() {
    const { data = 'refused' } = useQuery({
      queryKey: ['wallet'],
      queryFn: async () => {
        if (isGuest) throw new Error('Please login again.');
        return '₹ 40';
      },
      retry: false,
    });
    return <Text>{data}</Text>;
  }
  startQueryCache();
  await render(
    <QueryClientProvider client={queryCache}>
      <Wallet />
    </QueryClientProvider>,
  );
  expect(await screen.findByText('refused')).toBeTruthy();
  isGuest = false;
  await act(announceCustomer);
  expect(await screen.findByText('₹ 40')).toBeTruthy();
});
