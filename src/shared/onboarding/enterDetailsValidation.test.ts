/*
 * Runs the validation on single details and on all three together, and compares the whole result:
 * errors, validity and the flag for other characters. Each row changes one field of otherwise
 * valid details, so a message can come only from that field.
 */
import { enterDetailsValidation } from './enterDetailsValidation';

const ARJUN = { firstName: 'Arjun', lastName: 'Rao', email: 'arjun@example.com' };
/**
 * Raw, so that the backslash of `\s` reaches the pattern.
 */
const LETTERS = String.raw`^[A-Za-z\s]+$`;

// "Arjun Kumar Rao" has exactly 15 characters and passes, one more fails. "Venkatanarasimha4" is
// too long and holds a digit, and the digit must win.
test.each([
  ['firstName', '', 'First name cannot be empty'],
  ['lastName', '', 'Last name cannot be empty'],
  ['firstName', 'Arjun Kumar Rao', ''],
  ['firstName', 'Arjun Kumar Raoo', 'First name cannot be more than 15 characters'],
  ['lastName', 'R4o', 'Name can only have letters & spaces'],
  ['lastName', 'Venkatanarasimha4', 'Name can only have letters & spaces'],
  ['lastName', '  ', 'Please enter a valid Last Name'],
  ['email', '', 'Email cannot be empty'],
  ['email', 'arjun@example', 'Please enter a valid email'],
  ['email', 'arjun@example.com ', ''],
] as const)('%s "%s": %s', (field, value, errorMessage) => {
  const isError = errorMessage !== '';
  const hasOtherCharacters = errorMessage === 'Name can only have letters & spaces';
  expect(enterDetailsValidation({ ...ARJUN, [field]: value }, LETTERS, field)).toEqual([
    { [field]: { isError, errorMessage } },
    !isError,
    hasOtherCharacters,
  ]);
});

test('all details are checked at once before they are sent', () => {
  const fine = { isError: false, errorMessage: '' };
  const errors = { firstName: fine, lastName: fine, email: { isError: true, errorMessage: 'Email cannot be empty' } };
  expect(enterDetailsValidation({ ...ARJUN, email: '' }, LETTERS, 'lastName', true)).toEqual([errors, false, false]);
});
