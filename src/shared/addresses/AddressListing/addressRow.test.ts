import { addressLine, addressRow, isChosen } from './addressRow';

test.each([
  [{ fullName: 'Asha V', firstName: 'Old', lastName: 'Name' }, 'Asha V'],
  [{ fullName: '', firstName: ' Asha ', lastName: 'K. Verma.' }, 'Asha K Verma.'],
  [{ firstName: 'Asha', lastName: '.' }, 'Asha '],
])('%j is called "%s"', (entry, name) => {
  expect(addressRow(entry, 0).fullName).toBe(name);
});

test('the line leaves out the state and what is missing', () => {
  expect(addressLine(addressRow({ city: 'Pune', state: 'Maharashtra', pincode: '411001' }, 0))).toBe('Pune, 411001');
});

test.each([
  [{ id: '1' }, '1', true],
  [{ id: '', aid: 'gk-1' }, 'gk-1', true],
  [{ id: '2' }, '1', false],
  [{ id: '1', aid: '' }, '', false],
  [{ id: '1' }, undefined, false],
])('%j with the selection %j is marked: %s', (entry, selection, expected) => {
  expect(isChosen(entry, selection)).toBe(expected);
});
