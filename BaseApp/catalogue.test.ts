import { installCatalogue, joinTables } from './catalogue';

test('the features fit together', () => {
  expect(installCatalogue).not.toThrow();
});

test('a name that two features offer is refused', () => {
  expect(joinTables([{ A: 1 }, { B: 2 }])).toEqual({ A: 1, B: 2 });
  expect(() => joinTables([{ A: 1 }, { A: 2 }])).toThrow('Two features offer "A".');
});
