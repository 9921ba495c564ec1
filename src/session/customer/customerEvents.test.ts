import { announceCustomer, resetCustomer, whenCustomerIsKnown, whenCustomerLeaves } from '.';

test('one clean-up that fails keeps no other from forgetting the customer', async () => {
  const forget = jest.fn();
  whenCustomerLeaves(() => {
    throw new Error('The chat service is down');
  });
  whenCustomerLeaves(() => Promise.reject(new Error('offline')));
  whenCustomerLeaves(forget);
  const stop = whenCustomerIsKnown(forget);

  await resetCustomer();
  expect(forget).toHaveBeenCalledTimes(1);
  stop();
  await announceCustomer();
  expect(forget).toHaveBeenCalledTimes(1);
});
