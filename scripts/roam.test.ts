import { createBackend } from '../backend/app.ts';
import { createDice } from '../e2e/roam/dice.ts';
import { findBlemish } from '../e2e/roam/judge.ts';
import { findStale } from '../e2e/roam/standing.ts';
import { watchTill } from '../e2e/roam/till.ts';
import { makeTrouble, type Mode, spoil } from '../e2e/roam/trouble.ts';
import { bookForMeera } from '../testing/consultations.ts';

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

const STANDING = {
  orders: { ZV1: 'Cancelled' },
  finishedTasks: ['2'],
  appointments: ['10:00', '11:00'],
  cards: ['4111-XXXXXXXX-1111'],
  addresses: ['Meera Nair', 'Meera Nair'],
  balance: '1250',
};
test.each([
  ['Orders', [['order-ZV1', 'CancelledOrder ZV1']], [], undefined],
  [
    'Orders',
    [['order-ZV1', 'ConfirmedOrder ZV1']],
    [],
    'The screen shows order ZV1 as "ConfirmedOrder ZV1", and it is "Cancelled"',
  ],
  ['HabitHome', [['habitTask-2', 'Massage I took them']], [], "The screen shows task 2 as open, and it isn't"],
  ['HabitHome', [['appointmentTime', '10:00']], [], undefined],
  [
    'HabitHome',
    [['appointmentTime', '12:00']],
    [],
    'The screen shows the appointments 12:00, and there are 10:00, 11:00',
  ],
  [
    'CommsHomePage',
    [['appointmentTime', '10:00']],
    [],
    'The screen shows the appointments 10:00, and there are 10:00, 11:00',
  ],
  ['SavedPaymentMethods', [], ['Visa 4111-XXXXXXXX-1111', 'Delete Visa 4111-XXXXXXXX-1111'], undefined],
  ['MyProfileWallet', [], ['Current Wallet Balance ₹1,250'], undefined],
  [
    'MyProfileWallet',
    [],
    ['Current Wallet Balance ₹250'],
    'The screen says "Current Wallet Balance ₹250", and it is 1250',
  ],
] as const)('%s with %j and %j', (route, marks, texts, find) => {
  const sight = { route, marks: marks.map(([id, text]) => ({ id, text })), texts: [...texts] };
  expect(findStale(sight, STANDING)).toBe(find);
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
    makeTrouble(backend, { mode, seed, log: jest.fn(), isSpared: () => false });
    const ask = async () => (await backend.fetch(new Request('http://localhost/portal/user'))).text();
    return Promise.all([ask(), ask(), ask()]);
  }

  test('come again, and differ from those of another', async () => {
    expect(await answersOf('spoilt', 1)).toEqual(await answersOf('spoilt', 1));
    expect(await answersOf('spoilt', 1)).not.toEqual(await answersOf('spoilt', 2));
  });
});

test.each([
  { presses: 1, bookings: 1, finds: [] },
  { presses: 0, bookings: 1, finds: ['Nobody asked for the consultation 9001'] },
  { presses: 5, bookings: 2, finds: ['Nobody asked for the consultation 9002'] },
  // Her wallet doesn't cover the third.
  { presses: 1, bookings: 3, finds: ['Nobody asked for the consultation 9002'] },
])('$presses presses, and then $bookings bookings', async ({ presses, bookings, finds }) => {
  const backend = createBackend({ brand: 'ZV' });
  const found: string[] = [];
  const till = watchTill(backend, (find) => found.push(find));

  for (let press = 0; press < presses; press += 1) till.wish();
  for (let booking = 0; booking < bookings; booking += 1) await bookForMeera({ ...backend, doctorOf: jest.fn() });

  expect(found).toEqual(finds);
});

test('a booking counts although its answer is lost', async () => {
  const backend = createBackend({ brand: 'ZV' });
  const till = watchTill(backend, jest.fn());
  backend.faults.set({ path: '/so/consultations', kind: 'lost' });

  await expect(bookForMeera(backend)).rejects.toThrow('Failed to fetch');

  expect(till.sold()).toEqual([{ kind: 'consultation', id: '9001', isCompleted: true }]);
});
