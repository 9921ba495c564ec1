import { STORAGE_KEYS } from '@/core/storage/localStorageKeys';
import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { resetCustomer } from '@/session/customer';

import { createAnswerAhead } from './answerAhead';

test.each([
  ['is taken over once', async () => undefined, [1, 2]],
  ['outlives a renewed access token', () => ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_JWT_TOKEN, 'new'), [1, 2]],
  [
    'is not for who has logged in since',
    () => ProtectedStorageAsync.setItem(STORAGE_KEYS.RN_REFRESH_TOKEN, 'hers'),
    [2, 3],
  ],
  ['is not for the next customer', resetCustomer, [2, 3]],
])('an answer ahead %s', async (_, meanwhile, expected) => {
  let asked = 0;
  const ahead = createAnswerAhead(async () => (asked += 1));
  ahead.start();
  await new Promise(setImmediate);
  await meanwhile();
  expect([await ahead.take(), await ahead.take()]).toEqual(expected);
});
