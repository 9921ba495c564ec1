import { shortName, shortTitle } from './shortened';

test.each([
  ['title', 60, shortTitle, 'x'.repeat(60)],
  ['title', 61, shortTitle, `${'x'.repeat(60)}...`],
  ['name', 15, shortName, 'x'.repeat(15)],
  ['name', 16, shortName, `${'x'.repeat(12)}...`],
])('a %s of %i characters', (_, length, shorten, shown) => {
  expect(shorten('x'.repeat(length))).toBe(shown);
});
