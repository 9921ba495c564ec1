import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';

import { layAside, takeBack } from './idMapsAside';

const { LIKED_QUESTIONS, USER_DETAILS } = ProtectedStorageAsync.keys;
const { getItem, setItem } = ProtectedStorageAsync;

test('a customer finds all that they have marked, after visits that never opened the community too', async () => {
  await setItem(USER_DETAILS, { id: '7' });
  await setItem(LIKED_QUESTIONS, { 1: true, 2: false });
  await layAside(LIKED_QUESTIONS);
  expect(await getItem(LIKED_QUESTIONS)).toBe('');

  // By the guest who then logs in.
  await setItem(LIKED_QUESTIONS, { 1: false, 3: true });
  await layAside(LIKED_QUESTIONS);
  expect(await takeBack(LIKED_QUESTIONS, '7')).toEqual({ 1: true, 2: false, 3: true });
});
