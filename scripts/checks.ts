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

/** Each has its own tsconfig.json: the app runs on phones, the others in Node. */
const TYPE_PROJECTS = ['.', 'scripts', 'lint', 'e2e'];

export const asOne = ({ isOk, output }: Run): Outcome =>
  isOk ? { passed: 1, failed: 0, report: '' } : { passed: 0, failed: 1, report: output };

export const checkFormat = async (folders = ['.']) =>
  asOne(await run('oxfmt', ['--check', '--no-error-on-unmatched-pattern', ...folders]));

export const checkLint = async (folders = ['.']) =>
  asOne(await run('oxlint', ['--no-error-on-unmatched-pattern', ...folders]));

/** The indented lines below a complaint belong to it. */
const complaintsIn = (output: string): string[] => output.split(/\n(?=\S)/).filter((complaint) => complaint.trim());

/** The compiler's complaints about the files of one folder. */
export const complaintsAbout = (folder: string, output: string): string =>
  complaintsIn(output)
    .filter((complaint) => complaint.startsWith(`${folder}/`))
    .join('\n');

async function compile(project: string): Promise<string[]> {
  const { isOk, output } = await run('tsc', ['--noEmit', '--project', project]);
  if (isOk) return [];
  const complaints = output.trim() ? complaintsIn(output) : [`The compiler broke off in "${project}".`];
  // The stand-in is written against the app's shapes, which only the app's project can see. That one judges it.
  return project === '.' ? complaints : complaints.filter((complaint) => !complaint.startsWith('backend/'));
}

export async function checkTypes(folders?: string[]): Promise<Outcome> {
  const all = (await Promise.all(TYPE_PROJECTS.map(compile))).flat().join('\n');
  const output = folders
    ? folders
        .map((folder) => complaintsAbout(folder, all))
        .filter(Boolean)
        .join('\n')
    : all;
  return asOne({ isOk: !output, output });
}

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
  const isJestBroken = !isOk && broken.length === 0;
  if (!results || isJestBroken) return asOne({ isOk: false, output });
  return {
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
    report: broken.map(({ name, message }) => `${relative('.', name)}\n${message}`).join('\n'),
  };
}
