import { readFileSync } from 'node:fs';

/** Libraries refuse to run beside native code of another version than their own. */
export const versionOf = (library: string): string =>
  (JSON.parse(readFileSync(`node_modules/${library}/package.json`, 'utf8')) as { version: string }).version;
