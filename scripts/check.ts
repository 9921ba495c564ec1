// npm run check -- src/core/storage backend   everything that can be said about some folders
import { statSync } from 'node:fs';
import { relative } from 'node:path';

import { checkFormat, checkLint, testUnits } from './checks.ts';
import { takeSteps } from './steps.ts';
import { checkTypes } from './typeErrors.ts';
import { testsOfWidgets } from './widgetTests.ts';

const folders = process.argv.slice(2).map((folder) => relative('.', folder));
/**
 * A path outside the working folder begins with `..` once it is relative. Files and missing paths
 * are turned down too.
 */
const isOurs = (folder: string) =>
  !folder.startsWith('..') && statSync(folder, { throwIfNoEntry: false })?.isDirectory();
if (folders.length === 0 || !folders.every(isOurs)) {
  console.error('Name folders of the project: npm run check -- src/core/storage');
  process.exit(1);
}

await takeSteps([
  {
    format: () => checkFormat(folders),
    lint: () => checkLint(folders),
    types: () => checkTypes(folders),
    // Jest takes these as patterns: the slash at the end keeps `src/core` from also running the
    // tests of `src/core-old`.
    unit: () => testUnits([...folders.map((folder) => `${folder}/`), ...testsOfWidgets(folders)]),
  },
]);
