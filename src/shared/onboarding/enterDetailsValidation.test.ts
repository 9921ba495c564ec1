import { enterDetailsValidation } from './enterDetailsValidation';

const LETTERS = String.raw`^[A-Za-z\s]+$`;

test.each([
  ['firstName', '', 'First name cannot be empty'],
  ['lastName', '', 'Last name cannot be empty'],
  ['firstName', 'Arjun Kumar Rao', undefined],
  ['firstName', 'Arjun Kumar Raoo', 'First name cannot be more than 15 characters'],
  ['lastName', 'R4o', 'Name can only have letters & spaces'],
  ['lastName', 'Venkatanarasimha4', 'Name can only have letters & spaces'],
  ['lastName', '  ', 'Please enter a valid Last Name'],
  ['email', '', 'Email cannot be empty'],
  ['email', 'arjun@example', 'Please enter a valid email'],
  ['email', 'arjun@example.com ', undefined],
] as const)('%s "%s": %s', (field, value, message) => {
  expect(enterDetailsValidation(field, value, LETTERS)).toBe(message);
});
