/*
 * Each capital gets a space before it, so "ABC" falls apart; "pcos" is matched whole, before any
 * casing.
 */
import { camelCaseToTitle, categoryTitle } from './text';

test.each([
  ['camelCaseToTitle', 'Camel Case To Title'],
  ['ABC', 'A B C'],
  ['', ''],
])('"%s" as a title', (text, title) => expect(camelCaseToTitle(text)).toBe(title));

test.each([
  ['pcos', 'PCOS'],
  ['body-care', 'Body Care'],
])('the category "%s"', (category, title) => expect(categoryTitle(category)).toBe(title));
