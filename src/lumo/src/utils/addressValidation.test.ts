/*
 * Table tests for the checks and clean-up of address fields. Most rows give a field key, a typed
 * value and the exact message, where an empty message means that the value passes. Separate tables
 * cover the texts a server may supply, the removal of symbols, the splitting of names and the two
 * yes-or-no helpers.
 */
import {
  enterAddressDetailsValidation,
  getFirstAndLastName,
  getIsFormValid,
  isValidPincode,
  removeExceptionCharacter,
} from './addressValidation';

const STREET_MARKS = "Address can have A-Z, a-z, 0-9, .'-#&%@/,";

// Patterns see the trimmed value but limits count the raw one, so 50 letters and a blank are 51
// characters and too long. The long email has 69 + 12 = 81. A key without rules, such as landmark,
// passes whatever it holds.
test.each([
  ['pincode', '', ''],
  ['fullName', ' Meera  Nair ', ''],
  ['fullName', 'Meera-Nair', 'Name can only have letters & spaces'],
  ['fullName', `${'a'.repeat(50)} `, 'Name cannot be more than 50 characters'],
  ['address', '12 34', ''],
  ['address', '12/34', 'Address must have alphabets'],
  ['address', '12; Lake Road', STREET_MARKS],
  ['address', 'a'.repeat(201), 'Address cannot be more than 200 characters'],
  ['pincode', '560001', ''],
  ['pincode', '05', 'Please enter a valid pincode'],
  ['pincode', '56000', 'Pincode must be at least 6 digits'],
  ['city', "St. John's-2 (East)", ''],
  ['city', 'Pune #1', 'City can have A-Z, a-z, 0-9, -().&/'],
  ['city', 'a'.repeat(51), 'City cannot be more than 50 characters.'],
  ['state', 'A & B', 'State can only have letters & spaces'],
  ['phoneNumber', '9876543210', ''],
  ['phoneNumber', '98765', 'Please enter 10 digit phone number'],
  ['phoneNumber', '12345', 'Please enter valid Indian Phone number'],
  ['phoneNumber', '5876543210', 'Please enter valid Indian Phone number'],
  ['phoneNumber', '919876543210', 'Please enter valid Phone number'],
  ['email', 'meera@example', 'Invalid Email ID'],
  ['email', `${'a'.repeat(69)}@example.com`, 'Email cannot be more than 80 characters'],
  ['landmark', '???', ''],
])('%s "%s": "%s"', (type, value, errorMessage) => {
  const isError = errorMessage !== '';
  // The second element is the opposite of isError, so both are checked together.
  expect(enterAddressDetailsValidation({ type, value })).toEqual([{ isError, errorMessage }, !isError]);
});

// The second pattern admits blanks, so "12 34" now counts as lacking letters. "[" doesn't compile,
// and the built-in pattern decides instead.
test.each([
  [{ ADDRESS_REGEX: '^[a-zA-Z ]+$', ADDRESS_ERROR: 'Letters only' }, '12 Lake Road', 'Letters only'],
  [{ ADDRESS_SPECIAL_CHARACTER_ONLY: String.raw`^[\d ]+$` }, '12 34', 'Address must have alphabets'],
  [{ ADDRESS_REGEX: '[' }, '12 Lake Road', ''],
  [{ ADDRESS_REGEX: '[' }, '12; Lake Road', STREET_MARKS],
])('with the texts %j the street "%s" gives "%s"', (variables, value, errorMessage) => {
  expect(enterAddressDetailsValidation({ type: 'address', value, variables })[0].errorMessage).toBe(errorMessage);
});

// Removing the dash leaves the blanks on both its sides. In the second row the given list replaces
// the usual marks, so the hyphen goes.
test.each<[string, string, string[], string]>([
  ['🏠12-B – ₹Café', 'address', [], '12-B  Café'],
  ['#12-B', 'address', ['#'], '#12B'],
  ['Pune (East)©', 'city', [], 'Pune (East)'],
])('"%s" in the field %s, allowing %j, becomes "%s"', (text, key, allowed, cleaned) => {
  expect(removeExceptionCharacter(text, key, allowed)).toBe(cleaned);
});

// Doubled blanks leave no empty word behind in either part.
test.each([
  ['Meera K Nair', 'Meera K', 'Nair'],
  [' Meera  Nair ', 'Meera', 'Nair'],
  ['Meera', 'Meera', '.'],
  ['  ', '.', '.'],
  [undefined, '.', '.'],
])('the name "%s" is split', (fullName, firstName, lastName) => {
  expect(getFirstAndLastName(fullName)).toEqual({ firstName, lastName });
});

test('a pincode has six digits and no 0 in front', () => {
  expect(['560001', '060001', '56000', '5600011', '56000a', '', undefined].filter(isValidPincode)).toEqual(['560001']);
});

test('a form needs a state', () => {
  expect(['Goa', '-', '', undefined].filter((state) => getIsFormValid(state, true))).toEqual(['Goa']);
  expect(getIsFormValid('Goa', false)).toBe(false);
});
