import { cartStage } from './cartStage';

test.each([
  ['the first fetch', { outcome: 'pending' }, 'loading'],
  ['an add that began on another screen', { isBusy: true }, 'loading'],
  ['a failed fetch', { outcome: 'failed' }, 'failed'],
  ['a failed fetch of known lines', { outcome: 'failed', hasLines: true, itemCount: 1 }, 'known'],
  ['a count told while the screen was covered', { outcome: 'away', itemCount: 1 }, 'loading'],
  ['a count without lines', { itemCount: 1 }, 'failed'],
  ['an empty cart', {}, 'known'],
] as const)('%s', (_, knowledge, stage) => {
  expect(cartStage({ outcome: 'done', hasLines: false, itemCount: 0, isBusy: false, ...knowledge })).toBe(stage);
});
