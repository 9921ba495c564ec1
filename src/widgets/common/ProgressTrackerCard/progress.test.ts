import { cardStateOf, stepsOf } from './progress';

/** One letter a stage: "x" is complete, "o" isn't. */
const read = (order: string) => Array.from(order, (letter) => ({ isComplete: letter === 'x' }));

test.each([
  ['', []],
  ['o', ['none pending']],
  ['x', ['none icon']],
  ['ooo', ['none pending', 'pending pending', 'pending pending']],
  ['xxoo', ['none done', 'done done', 'current pending', 'pending pending']],
  ['xox', ['none done', 'done pending', 'done icon']],
])('the bar of "%s"', (order, steps) => {
  expect(stepsOf(read(order)).map(({ connector, marker }) => `${connector} ${marker}`)).toEqual(steps);
});

test.each([
  ['xo', false, 'default'],
  ['xo', true, 'delayed'],
  ['ox', true, 'complete'],
  ['', false, 'default'],
])('the order "%s", late: %s', (order, isDelayed, state) => {
  expect(cardStateOf(read(order), isDelayed)).toBe(state);
});
