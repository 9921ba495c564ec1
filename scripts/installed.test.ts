/*
 * Holds several records of installed packages against one lock file. The only difference that
 * passes is an optional package that is missing altogether.
 */
import { isInstalled } from './installed.cjs';

const lock = {
  packages: {
    '': { version: '1.0.0' },
    'node_modules/react': { version: '19.3.0' },
    'node_modules/node-darwin': { version: '24.23.0', optional: true },
  },
};

test.each([
  ['npm never finished', null, false],
  ['a package is missing', {}, false],
  ['a package changed its version', { 'node_modules/react': { version: '19.2.0' } }, false],
  ['only what other machines need is missing', { 'node_modules/react': { version: '19.3.0' } }, true],
  [
    'an optional package changed its version',
    { 'node_modules/react': { version: '19.3.0' }, 'node_modules/node-darwin': { version: '22.0.0' } },
    false,
  ],
])('%s', (_, packages, expected) => {
  // A null goes through as it is, for an install that never finished; an object becomes the
  // record's `packages`.
  expect(isInstalled(lock, packages && { packages })).toBe(expected);
});
