import { SCREENS } from '@/core/navigation/screenNames';
import { getMappedScreen, getMappedTab } from '@/navigation/routeTable';

import { installCatalogue, joinTables } from './catalogue';

test('the features fit together', () => {
  expect(installCatalogue).not.toThrow();
});

test('a name that two features offer is refused', () => {
  expect(joinTables([{ A: 1 }, { B: 2 }])).toEqual({ A: 1, B: 2 });
  expect(() => joinTables([{ A: 1 }, { A: 2 }])).toThrow('Two features offer "A".');
});

test('only the screens of every launch are in the start script', () => {
  installCatalogue();
  const atStart = Object.values(SCREENS).filter((name) => {
    const getComponent = getMappedScreen(name)?.getComponent ?? getMappedTab(name);
    return getComponent && getComponent().name !== 'LazyScreen';
  });
  expect(new Set(atStart)).toEqual(new Set(['BaseScreen', 'Root', 'Home']));
});
