/*
 * Drives `change` under fake timers against a small back end kept in this module's variables.
 * `rename` starts a change; the fake `fetch` notes the name in `received` and lets the next entry
 * of `answers` reply, or `keep` when none is left. `kept` is the back end's truth and `shown` the
 * screen's, and only `takeIn` carries a name from one to the other. Since all tests share these
 * variables, they are set anew before each, and afterwards the customer leaves and the clock runs
 * on, so that no late lookup reaches the next test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { connectCore } from '@testing/connectCore';

import { fetchResource, postResource } from '@/core/http';
import { mountToastHost } from '@/core/toast';
import { useShortWait } from '@/lumo/src/hooks';

import { change, type IChange, isChanging, useIsChanging } from '.';
import { resetCustomer } from '../customer';

const FAILURE = 'We could not change your name.';
const toasts: string[] = [];
// The host is mounted once and holds on to this very array, so tests empty it in place and never
// replace it.
mountToastHost({ show: ({ type, text1 }) => void toasts.push(`${type}: ${text1}`) });

/** What the back end holds, and what the screen says. */
let [kept, shown] = ['', ''];
let received: string[] = [];
/** How the back end answers the next changes. */
let answers: ((name: string) => Response | Promise<Response>)[] = [];

/**
 * Stores the name before it answers. `keep(name) && breakOff()` therefore makes the change and
 * loses only the answer.
 */
const keep = (name: string) => {
  kept = name;
  return Response.json({ status: true, message: 'Saved', data: { name } });
};
const breakOff = () => Promise.reject(new TypeError('Failed to fetch'));
const refuse = (status: number, body: object) => () => Response.json(body, { status });

beforeEach(() => {
  // Only the clock is faked. Ticks and microtasks go on by themselves, so promises settle without
  // a push.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  // The two names differ on purpose: "Asha" on the screen proves that the state was fetched, "Old"
  // that it wasn't.
  [kept, shown] = ['Asha', 'Old'];
  [toasts.length, received, answers] = [0, [], []];
  connectCore({
    async fetch(input) {
      const request = new Request(input);
      if (request.method === 'GET') return Response.json({ data: { name: kept } });
      const { name } = await request.json();
      received.push(name);
      return (answers.shift() ?? keep)(name);
    },
  });
});
afterEach(async () => {
  await resetCustomer();
  // Whatever still looks after a lost answer sees that its customer has left.
  await pass(60_000);
  jest.useRealTimers();
});

/**
 * Tells whether the answer held a name at all. One without it, such as `{}` with HTTP 200, leaves
 * `shown` alone.
 */
const takeIn = ({ data }: { data?: unknown }) => {
  const name = (data as { name?: string } | undefined)?.name;
  if (name) shown = name;
  return name !== undefined;
};

const rename = (name: string, options: Partial<IChange<string>> = {}) =>
  change({
    what: 'addresses',
    request: () => postResource('name', { name }),
    takeIn,
    refetch: async () => takeIn(await fetchResource('name')),
    // After a lost answer this tells whether the change went through, judged by what `refetch` has
    // brought to the screen.
    isMade: () => shown === name,
    failureText: FAILURE,
    ...options,
  });

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

// Each row has the answer, the outcome, the toasts and the name shown in the end. "refused" means
// that the back end decided against the change; with "lost" nobody knows until the state is
// fetched, which can still turn it into "done".
test.each<[string, (typeof answers)[number], string, string[], string]>([
  ['made', keep, 'done', [], 'Neha'],
  ['refused', refuse(400, { isError: true, message: 'Too long' }), 'refused', ['bad: Too long'], 'Asha'],
  ['refused without a reason', refuse(400, {}), 'refused', [`bad: ${FAILURE}`], 'Asha'],
  ['refused with HTTP 200', refuse(200, { status: false, message: 'Too long' }), 'refused', ['bad: Too long'], 'Asha'],
  ['met by a fault', refuse(503, { message: 'Down' }), 'lost', ['bad: Down'], 'Asha'],
  ['answered unreadably', refuse(200, {}), 'lost', [`bad: ${FAILURE}`], 'Asha'],
  ['dropped', breakOff, 'lost', [`bad: ${FAILURE}`], 'Asha'],
  ['made, and its answer lost', (name) => keep(name) && breakOff(), 'done', [], 'Neha'],
  ['made, and timed out on its way back', (name) => keep(name) && refuse(408, {})(), 'done', [], 'Neha'],
  ['never answered', () => new Promise(() => {}), 'lost', [`bad: ${FAILURE}`], 'Asha'],
])('a change that is %s', async (_, answer, outcome, told, name) => {
  answers = [answer];
  const changing = rename('Neha');
  // Long enough for the request that is never answered to be given up.
  await pass(70_000);
  expect([await changing, toasts, shown]).toEqual([outcome, told, name]);
});

/**
 * The request is received at once, but `answer` runs only after the wait, so `kept` doesn't change
 * earlier either.
 */
const late = (seconds: number, answer: (typeof answers)[number]) => (name: string) =>
  new Promise<Response>((resolve) => setTimeout(() => resolve(answer(name)), seconds * 1000));

test('whoever has waited for ten seconds may go, and reads how it ended; the next change isn’t sent before', async () => {
  // "Neha" is answered at 15 seconds, and only then is "Tara" sent, to be refused at 30. The
  // checks at 14, 16 and 31 seconds fall between these points.
  answers = [late(15, keep), late(15, refuse(400, {}))];
  const changes = ['Neha', 'Tara'].map((name) => rename(name, { doneText: `${name} is saved` }));
  await pass(14_000);
  // `splice(0)` hands over the toasts so far and empties the list, so each check sees only the new
  // ones. Both changes have told their wait by now, also the one not yet sent.
  expect([received, toasts.splice(0)]).toEqual([['Neha'], Array(2).fill(expect.stringMatching(/^info/))]);
  await pass(2000);
  expect([received, toasts.splice(0), shown]).toEqual([['Neha', 'Tara'], ['good: Neha is saved'], 'Neha']);
  await pass(15_000);
  expect([await Promise.all(changes), toasts, shown]).toEqual([['done', 'refused'], [`bad: ${FAILURE}`], 'Neha']);
});

test.each([
  ['works', keep, [true]],
  ['is refused', refuse(400, {}), [false]],
  ['gets no answer', breakOff, [false, false]],
])('the page waits for what it fetches after a change that %s: %p', async (_, answer, awaited) => {
  answers = [answer];
  const isAwaited: boolean[] = [];
  // The explicit `undefined` overrides the helper's `takeIn`, so the outcome has to come from
  // `refetch`.
  void rename('Neha', {
    takeIn: undefined,
    refetch: (isDone) => isAwaited.push(isDone),
  });
  await pass(15_000);
  expect(isAwaited).toEqual(awaited);
});

test('of what waits only the latest wish is sent, and the same one only once', async () => {
  answers = [late(1, keep)];
  const wishFor = (name: string) => rename(name, { wish: { about: 'name', value: name } });
  const first = wishFor('Neha');
  await pass(100);
  // The second "Neha" shares the request under way. "Tara" waits and gives way to "Kavya", and the
  // last "Kavya" joins the one already waiting: five wishes, two requests.
  const changes = [first, ...['Neha', 'Tara', 'Kavya', 'Kavya'].map(wishFor)];
  await pass(2000);
  expect(await Promise.all(changes)).toEqual(['done', 'done', 'replaced', 'done', 'done']);
  expect([received, toasts, shown]).toEqual([['Neha', 'Kavya'], [], 'Kavya']);
});

test('a failure of what they no longer want isn’t told, since they would take it for the newer wish’s', async () => {
  // The refusal comes after one second, when "Tara" has been wished for half a second already. The
  // first promise still ends as "refused"; only the toast is left out.
  answers = [late(1, refuse(400, { message: 'Taken' }))];
  const wishFor = (name: string) => rename(name, { wish: { about: 'name', value: name } });
  const first = wishFor('Neha');
  await pass(500);
  const second = wishFor('Tara');
  await pass(2000);
  expect([await first, await second, toasts, shown]).toEqual(['refused', 'done', [], 'Tara']);
});

// A text from `prepare` is the reason shown to the customer. When `prepare` rejects there is none,
// so the general failure text stands in.
test.each<[string, () => Promise<string>, string[]]>([
  ['speaks against it', async () => 'You have a name already', ['bad: You have a name already']],
  ['can’t be looked up', () => Promise.reject(new Error('No answer')), [`bad: ${FAILURE}`]],
])('nothing is sent when something %s', async (_, prepare, told) => {
  const changing = rename('Neha', { prepare });
  await pass(100);
  expect([await changing, received, toasts]).toEqual(['refused', [], told]);
});

test('a state that couldn’t be had after a lost answer is asked for until it comes', async () => {
  // The back end holds "Neha", but neither the answer nor the first lookup gets through, so the
  // screen still says "Old" when the change ends as "lost".
  answers = [(name) => keep(name) && breakOff()];
  let isOffline = true;
  const refetch = async () => (isOffline ? breakOff() : void takeIn(await fetchResource('name')));
  const changing = rename('Neha', { refetch });
  await pass(1000);
  expect([await changing, shown]).toEqual(['lost', 'Old']);
  isOffline = false;
  await pass(20_000);
  expect(shown).toBe('Neha');
});

test.each(['Neha', 'Tara'])(
  'who tries a lost change again, now with %s, reads only once that it worked',
  async (second) => {
    answers = [refuse(503, {})];
    for (const name of ['Neha', second]) {
      // Any name but "Asha" counts as made, so a lookup left over from the first change would take
      // the second one's success for its own. "Saved" must still be told just once.
      const isMade = () => shown !== 'Asha';
      void rename(name, { wish: { about: 'name', value: name }, isMade, doneText: 'Saved', isAnnounced: true });
      await pass(1000);
    }
    await pass(60_000);
    expect(toasts).toEqual([`bad: ${FAILURE}`, 'good: Saved']);
  },
);

test('changes queue, and a refused one leaves what is known', async () => {
  answers = [late(1, keep), late(1, refuse(400, { message: 'Taken' }))];
  const wishFor = (name: string) => rename(name, { wish: { about: 'name', value: name } });
  const first = wishFor('Neha');
  await pass(100);
  const changes = [first, wishFor('Tara')];
  // At half a second "Neha" is under way and "Tara" waits its turn, so only one name has been
  // received.
  await pass(400);
  expect([received, isChanging('addresses')]).toEqual([['Neha'], true]);
  await pass(2000);
  expect(await Promise.all(changes)).toEqual(['done', 'refused']);
  expect([received, shown]).toEqual([['Neha', 'Tara'], 'Neha']);
  expect(isChanging('addresses')).toBe(false);
});

test('a customer who leaves takes their changes along', async () => {
  // The request breaks off after one second, half a second after its customer has left.
  answers = [() => new Promise((_, reject) => setTimeout(reject, 1000))];
  const changes = [rename('Neha'), rename('Tara')];
  await pass(500);
  await resetCustomer();
  expect(isChanging('addresses')).toBe(false);
  // No time is passed here: the next customer's change must not queue behind the request that is
  // still out.
  expect(await rename('Kavya')).toBe('done');
  await pass(1000);
  expect(await Promise.all(changes)).toEqual(['lost', 'lost']);
  // "Tara" was never sent, and the late failure of "Neha" is told to nobody.
  expect([received, toasts, shown]).toEqual([['Neha', 'Kavya'], [], 'Kavya']);
});

test('a view knows of a change until its end, and keeps nobody waiting for long', async () => {
  answers = [late(15, keep)];
  const { result } = await renderHook(() => {
    const isBusy = useIsChanging('addresses');
    return [isBusy, useShortWait(isBusy)];
  });
  // Three moments are noted: before the change, right after its start, and after eight seconds,
  // when it is still under way but the short wait is over. The answer comes at 15 seconds.
  const seen = [result.current];
  await act(async () => void rename('Neha'));
  seen.push(result.current);
  await act(() => pass(8000));
  seen.push(result.current);
  await act(() => pass(8000));
  await act(async () => void rename('Tara'));
  expect(seen).toEqual([
    [false, false],
    [true, true],
    [true, false],
  ]);
  // The second change finds no late answer left, so `keep` replies at once and both flags are down
  // again.
  expect(result.current).toEqual([false, false]);
});
