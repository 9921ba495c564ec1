import {
  address,
  amount,
  callback,
  color,
  converted,
  count,
  either,
  filledList,
  flag,
  isoTime,
  list,
  needed,
  number,
  oneOf,
  openRecord,
  orElse,
  provided,
  record,
  type Shape,
  table,
  text,
  textProps,
  textStyle,
  viewStyle,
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
  ['no good item is left', filledList(number), ['x'], undefined],
  ['half a line is no count', count, 1.5, undefined],
  ['a time in seconds', isoTime, '1798365600', '2026-12-27T10:00:00.000Z'],
  ['a time in milliseconds', isoTime, 1_798_365_600_000, '2026-12-27T10:00:00.000Z'],
  ['a time in India', isoTime, '2026-12-27T10:00:00+05:30', '2026-12-27T04:30:00.000Z'],
  ['a time without a zone', isoTime, '2026-12-27 10:00:00', new Date(2026, 11, 27, 10).toISOString()],
  ['a date alone is the phone’s', isoTime, '2026-12-27', new Date(2026, 11, 27).toISOString()],
  ['0 is no time', isoTime, 0, undefined],
  ['a colour', color, 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.5)'],
  ['a word is no colour', color, 'brand', undefined],
  [
    'a style’s values get their kinds',
    viewStyle,
    { opacity: '0.5', marginTop: '-4px', width: '50%', borderTopWidth: '1', shadowOffset: { height: '2' } },
    { opacity: 0.5, marginTop: -4, width: '50%', borderTopWidth: 1, shadowOffset: { width: 0, height: 2 } },
  ],
  [
    'a style loses other keys and misfits',
    viewStyle,
    { transform: 'x', fontSize: 9, position: 'fixed', height: -1, padding: '1px 2px', borderRadius: '50%', gap: 0 },
    { gap: 0 },
  ],
  ['no text has the size 0', textStyle, { fontSize: 0, fontWeight: 700 }, { fontWeight: '700' }],
  ['a text’s properties', textProps, { numberOfLines: '2', onPress: 'x', children: {} }, { numberOfLines: 2 }],
  ['bad entries are dropped', table(number), { a: '1', b: {} }, { a: 1 }],
  ['a list is no record', record({}), [], undefined],
  ['a needed field is missing', line, { note: 'a' }, undefined],
  [
    'a record that isn’t fit to be shown',
    provided(line, ({ quantity }) => quantity > 0),
    { sku: 1, quantity: 0 },
    undefined,
  ],
  ['one that is', provided(line, ({ quantity }) => quantity > 0), { sku: 1 }, { sku: '1', quantity: 1 }],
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
