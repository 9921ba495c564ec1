/*
 * Tests the check against a pattern given as text, and the name rule, which first and last names
 * share.
 */
import { checkForAnyCharacters, validateFirstName, validateLastName } from './validation';

test.each([
  ['Asha Rani', '^[A-Za-z\\s]+$', true],
  ['Asha2', '^[A-Za-z\\s]+$', false],
  ['98765', '^[0-9]+$', true],
  ['98765', '^[0-9', false],
])('the characters of "%s" by %s: %p', (text, pattern, expected) => {
  expect(checkForAnyCharacters(text, pattern)).toBe(expected);
});

// One letter of any script is enough, so vowel signs, apostrophes and hyphens may accompany it.
test.each([
  ['Priya', true],
  ['प्रिया', true],
  ["D'Souza-Rao", true],
  ['K', true],
  ['   ', false],
  ['.', false],
  ['R2', false],
])('"%s" is a name: %p', (name, expected) => {
  expect(validateFirstName(name)).toBe(expected);
  expect(validateLastName(name)).toBe(expected);
});
