import {
  address,
  amount,
  callback,
  converted,
  either,
  flag,
  list,
  needed,
  number,
  oneOf,
  openRecord,
  orElse,
  record,
  type Shape,
  table,
  text,
} from '.';

const line = record({ sku: needed(text), quantity: orElse(number, 1), note: text });

test.each<[string, Shape<unknown>, unknown, unknown]>([
  ['a number counts as text', text, 7, '7'],
  ['NaN is no text', text, NaN, undefined],
  ['a record is no text', text, { text: 'a' }, undefined],
  ['a numeric text counts as number', number, ' 2.5 ', 2.5],
  ['a blank is not 0', number, ' ', undefined],
  ['null is not 0', number, null, undefined],
  ['a word is no number', number, '2 pieces', undefined],
  ['no amount is 0', amount, '0', undefined],
  ['"false" is no flag', flag, 'false', undefined],
  ['a path is no address', address, 'a.png', undefined],
  ['an unknown option', oneOf(['A', 'B']), 'C', undefined],
  ['a text from a link is no callback', callback(), 'onDone', undefined],
  ['the first that fits, also when it is false', either(flag, text), false, false],
  ['a conversion that throws', converted(text, decodeURIComponent), '%', undefined],
  ['bad items are dropped', list(number), [0, 'x', null, '3'], [0, 3]],
  ['bad entries are dropped', table(number), { a: '1', b: {} }, { a: 1 }],
  ['a list is no record', record({}), [], undefined],
  ['a needed field is missing', line, { note: 'a' }, undefined],
  ['misfits are absent, other fields gone', line, { sku: 1, note: [], other: 1 }, { sku: '1', quantity: 1 }],
  [
    'an open record keeps other fields, but no misfit',
    openRecord(line.fields),
    { sku: 'a', note: [], other: 1 },
    { sku: 'a', quantity: 1, other: 1 },
  ],
])('%s', (_, shape, input, expected) => {
  expect(shape(input)).toStrictEqual(expected);
});

test('what has not changed is the same object again', () => {
  const basket = record({ lines: list(line) });
  const kept = { sku: 'a' };
  const first = { lines: [kept, { sku: 'b' }] };
  expect(basket(first)).toBe(basket(first));
  expect(basket({ lines: [kept] })?.lines?.[0]).toBe(basket(first)?.lines?.[0]);
});
