// npm run check -- src/core/storage   everything that can be said about one folder
import { existsSync } from 'node:fs';
import { relative } from 'node:path';

import { checkFormat, checkLint, checkTypes, testUnits } from './checks.ts';
import { takeSteps } from './steps.ts';

const folder = relative('.', process.argv[2] ?? '');
if (!folder || !existsSync(folder)) {
  console.error('Name a folder of the project: npm run check -- src/core/storage');
  process.exit(1);
}

await takeSteps([
  {
    format: () => checkFormat(folder),
    lint: () => checkLint(folder),
    types: () => checkTypes(folder),
    unit: () => testUnits([`${folder}/`]),
  },
]);
