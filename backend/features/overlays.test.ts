import { createPhone } from '../../testing/phone.ts';
import { MEERA, ZOYA } from '../data/people.ts';

test.each([
  ['water', { counter: 3 }, 200],
  ['water', { counter: 0 }, 400],
  ['water', { counter: '3' }, 400],
  ['sleep', { selectedGridElements: [{ id: 'deep' }] }, 200],
  ['sleep', { selectedListElements: [{ id: 'deep' }] }, 400],
  ['mood', { selectedListElements: [{ id: 'glad' }, { id: 'deep' }] }, 400],
  ['walk', undefined, 200],
  ['dance', {}, 400],
])('a check-in for %s with %j is answered with %d', async (task, data, status) => {
  const phone = createPhone();
  await phone.logIn(ZOYA.phoneNumber);
  expect((await phone.ask('POST', 'growth/check-in', { task, data })).status).toBe(status);
});

test.each([
  [ZOYA.phoneNumber, [], ['water-today', 'cart-waiting']],
  [ZOYA.phoneNumber, ['water-today', 'cart-waiting'], ['cart-waiting']],
  [MEERA.phoneNumber, [], ['cart-waiting']],
])('%s, having closed %j, gets the islands %j', async (phoneNumber, dismissedKeys, ids) => {
  const phone = createPhone();
  await phone.logIn(phoneNumber);
  const { data } = await phone.ask('POST', 'widget/v2/bottom-island', { screenName: 'Home', dismissedKeys });
  expect(data).toMatchObject({ bottomIslands: ids.map((id) => ({ id })) });
});
