import { freePortFrom } from './ports.ts';

test('a port that somebody has been given is free for nobody else, though nobody listens there yet', async () => {
  const first = await freePortFrom(8600);
  expect(await freePortFrom(8600)).toBeGreaterThan(first);
});
