import { createBackend } from '../backend/app.ts';
import { createDice } from '../e2e/roam/dice.ts';
import { findBlemish } from '../e2e/roam/judge.ts';
import { makeTrouble, type Mode, spoil } from '../e2e/roam/trouble.ts';

test.each([
  [['Total', '₹NaN'], 'The screen says "₹NaN"'],
  [['Hello undefined'], 'The screen says "Hello undefined"'],
  [['null days left'], 'The screen says "null days left"'],
  [['[object Object]'], 'The screen says "[object Object]"'],
  [['Oops, something went wrong', 'Refresh App'], 'The crash screen'],
  [['Annulled', 'Oops, something went wrong', 'Try again'], undefined],
])('a screen with %j', (texts, find) => {
  expect(findBlemish({ texts })).toBe(find);
});

test('spoiling reaches into lists, and leaves the back end its own records', () => {
  const record = { items: Array.from({ length: 50 }, () => ({ price: 10 })) };
  const before = structuredClone(record);
  const changes: string[] = [];

  spoil(record, createDice(1), 0.1, (change) => changes.push(change));

  expect(changes).toContainEqual(expect.stringMatching(/^\/items\/\d+\/price=/));
  expect(record).toEqual(before);
});

describe('the troubles of a seed', () => {
  async function answersOf(mode: Mode, seed: number): Promise<string[]> {
    const backend = createBackend({ brand: 'ZV' });
    backend.fetch = async () => Response.json({ data: Array.from({ length: 100 }, (_, index) => index) });
    makeTrouble(backend, { mode, seed, log: jest.fn(), onOrder: jest.fn(), isSpared: () => false });
    const ask = async () => (await backend.fetch(new Request('http://localhost/portal/user'))).text();
    return Promise.all([ask(), ask(), ask()]);
  }

  test('come again, and differ from those of another', async () => {
    expect(await answersOf('spoilt', 1)).toEqual(await answersOf('spoilt', 1));
    expect(await answersOf('spoilt', 1)).not.toEqual(await answersOf('spoilt', 2));
  });
});

test.each([
  ['/portal/payment/request', 200, 1],
  ['/portal/consult/book-slot', 200, 1],
  ['/so/consultations', 200, 1],
  ['/so/consultations', 402, 0],
  ['/so/consultations/7/rating', 200, 0],
])('%s, answered with %d, counts as %d orders', async (path, status, orders) => {
  const backend = createBackend({ brand: 'ZV' });
  backend.fetch = async () => Response.json({}, { status });
  const onOrder = jest.fn();
  makeTrouble(backend, { mode: 'sound', seed: 1, log: jest.fn(), onOrder, isSpared: () => false });

  await backend.fetch(new Request(`http://localhost${path}`, { method: 'POST' }));

  expect(onOrder).toHaveBeenCalledTimes(orders);
});
