import { camelCaseToTitle } from './text';

test.each([
  ['camelCaseToTitle', 'Camel Case To Title'],
  ['ABC', 'A B C'],
  ['', ''],
])('"%s" as a title', (text, title) => expect(camelCaseToTitle(text)).toBe(title));
