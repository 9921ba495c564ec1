/*
 * Checks on the real source folders that tests are chosen exactly where widgets are concerned.
 */
import { existsSync } from 'node:fs';

import { testsOfWidgets } from './widgetTests.ts';

test.each([
  ['a widget that a table names', 'src/screens/home/feed/SocialMediaCard', true],
  ['one that it names by way of a list', 'src/screens/product/content/Variants', true],
  ['widgets further inside', 'src/screens/product-sections', true],
  ['no widget', 'src/screens/home/contact-sync', false],
])('a folder with %s: %s', (_, folder, hasWidgets) => {
  const tests = testsOfWidgets([folder]);
  expect(tests.length > 0).toBe(hasWidgets);
  // The tests are listed by hand as paths, so a moved or renamed one shows up here.
  expect(tests.filter((path) => !existsSync(path))).toEqual([]);
});
