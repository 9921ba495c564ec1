import { isAskerEmail } from './isAskerEmail';

/** What the service that takes questions accepts. Too slow for any but short texts. */
const PATTERN = /^[a-zA-Z0-9]+([._]?[a-zA-Z0-9]+)*@[a-zA-Z0-9]+([a-zA-Z0-9]+[-.]?[a-zA-Z0-9]+)*(\.[a-zA-Z]{2,})+$/;

/** Every text of up to `length` of the pieces. */
const textsOf = (pieces: readonly string[], length: number): string[] =>
  length === 0 ? [''] : ['', ...textsOf(pieces, length - 1).flatMap((text) => pieces.map((piece) => piece + text))];

test.each([
  ['local parts', textsOf(['a', '1', '.', '_', '-', '@', 'é', '\n'], 5).map((local) => `${local}@ab.in`)],
  ['domains', textsOf(['a', 'Bc', '1', '.', '-', '_', '.in'], 6).map((domain) => `a@${domain}`)],
])('it accepts the same %s as the service', (_, texts) => {
  expect(texts.filter((text) => PATTERN.test(text)).length).toBeGreaterThan(100);
  expect(texts.filter((text) => isAskerEmail(text) !== PATTERN.test(text))).toEqual([]);
});

test('a long wrong text is refused at once', () => {
  const long = 'a'.repeat(10_000);
  expect([`${long}!`, `a@${long}!`, `a@${'ab.'.repeat(3333)}`].filter(isAskerEmail)).toEqual([]);
});
