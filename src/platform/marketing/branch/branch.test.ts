import { Linking } from 'react-native';

import { createBranchStandIn } from './standIn';

/**
 * Lets waiting promises finish, since the opening is read asynchronously.
 */
const settle = () => new Promise(setImmediate);

test('whoever listens hears first how the app was opened, then of each followed link', async () => {
  jest
    .spyOn(Linking, 'getInitialURL')
    .mockResolvedValue('https://brand.example.link/shop?shop=true&_branch_referrer=x%3D');
  const branch = createBranchStandIn();
  // The query's values arrive as text, and neither the referrer parameter nor the query in the
  // link itself is passed on.
  const opening = { '+clicked_branch_link': true, '~referring_link': 'https://brand.example.link/shop', shop: 'true' };
  expect(await branch.getLatestReferringParams()).toEqual(opening);

  const early = jest.fn();
  const stop = branch.subscribe(early);
  await settle();
  branch.openLink('https://brand.example.link/cart');
  stop();
  branch.openLink('https://brand.example.link/consult');
  expect(early.mock.calls).toEqual([
    [{ params: opening }],
    [{ params: { '+clicked_branch_link': true, '~referring_link': 'https://brand.example.link/cart' } }],
  ]);

  // Whoever comes late hears the opening, but not the cart link followed before.
  const late = jest.fn();
  branch.subscribe(late);
  await settle();
  expect(late.mock.calls).toEqual([[{ params: opening }]]);
});

test('an opening without a link of the service tells so', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  const branch = createBranchStandIn();
  const listener = jest.fn();
  branch.subscribe(listener);
  await settle();
  expect(listener).toHaveBeenCalledWith({ params: { '+clicked_branch_link': false } });
  expect(await branch.getLatestReferringParams()).toEqual({});
});
