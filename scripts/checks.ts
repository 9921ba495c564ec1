/*
 * Runs the formatter, the linter and Jest as programs of their own and brings each to the same
 * Outcome. The first two count as one pass or one failure, with their output as the report. Jest's
 * counts come from the JSON file it is told to write.
 */
import { readFileSync } from 'node:fs';
import { join, relative } from 'node:path';

import type { Run } from './tools.ts';
import { run, temporaryFolder } from './tools.ts';

export interface Outcome {
  passed: number;
  failed: number;
  /** What helps to mend the failures. */
  report: string;
}

export const asOne = ({ isOk, output }: Run): Outcome =>
  isOk ? { passed: 1, failed: 0, report: '' } : { passed: 0, failed: 1, report: output };

export const checkFormat = async (folders = ['.']) =>
  asOne(await run('oxfmt', ['--check', '--no-error-on-unmatched-pattern', ...folders]));

export const checkLint = async (folders = ['.']) =>
  asOne(await run('oxlint', ['--no-error-on-unmatched-pattern', ...folders]));

interface JestResults {
  numPassedTests: number;
  numFailedTests: number;
  /** Files that broke before their first test. */
  numRuntimeErrorTestSuites: number;
  testResults: { name: string; status: string; message: string }[];
}

function readResults(file: string): JestResults | null {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as JestResults;
  } catch {
    // The file is missing or cut short when Jest stops before it has written its results.
    return null;
  }
}

export async function testUnits(paths: string[] = []): Promise<Outcome> {
  const file = join(temporaryFolder(), 'results.json');
  const { JEST_WORKERS: workers } = process.env;
  const options = ['--json', `--outputFile=${file}`, '--cacheDirectory=.cache/jest', '--passWithNoTests'];
  const { isOk, output } = await run('jest', [...options, ...(workers ? [`--maxWorkers=${workers}`] : []), ...paths]);

  const results = readResults(file);
  const broken = results?.testResults.filter(({ status }) => status === 'failed') ?? [];
  // Jest can fail though no test file did, for instance over its own configuration. Its output is
  // then the only explanation.
  const isJestBroken = !isOk && broken.length === 0;
  if (!results || isJestBroken) return asOne({ isOk: false, output });
  return {
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
    report: broken.map(({ name, message }) => `${relative('.', name)}\n${message}`).join('\n'),
  };
}
