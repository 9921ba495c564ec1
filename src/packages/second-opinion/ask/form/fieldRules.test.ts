import { faultOf, firstEntryOf } from './fieldRules';

const DIGITS = String.raw`^\d+$`;

test.each([
  [{ required: 'Needed' }, '  ', 'Needed'],
  [{ required: 'Needed', pattern: DIGITS }, ' 12 ', undefined],
  [{ pattern: DIGITS }, '', undefined],
  [{ pattern: DIGITS }, '1a', 'Please check this entry'],
  [{ pattern: '(' }, 'anything', undefined],
])('under %j the entry "%s" has the fault %s', (rules, entry, fault) => {
  expect(faultOf({ name: 'age', type: 'number', rules }, entry)).toBe(fault);
});

test.each([
  ['number', 0, '0'],
  ['text', { first: 'Meera' }, ''],
  ['select', 'female', 'female'],
  ['select', 'not on offer', ''],
] as const)('a %s field with the default %j starts as "%s"', (type, given, entry) => {
  const options = [{ value: 'female', label: 'Female' }];
  expect(firstEntryOf({ name: 'it', type, options }, { it: given })).toBe(entry);
});
