import { createCallList } from '.';

test('a production build keeps no calls', () => {
  const { operation, takeCalls } = createCallList();
  const { EXPO_PUBLIC_ENV = '' } = process.env;
  Object.assign(process.env, { EXPO_PUBLIC_ENV: 'PRODUCTION' });
  operation<[string]>('identify')('9000000000');
  Object.assign(process.env, { EXPO_PUBLIC_ENV });
  expect(takeCalls()).toEqual([]);
});
