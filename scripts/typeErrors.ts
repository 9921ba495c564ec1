import { cpSync, rmSync, symlinkSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { asOne, type Outcome } from './checks.ts';
import { run, temporaryFolder } from './tools.ts';

/** Each has its own tsconfig.json: the app runs on phones, the others in Node. */
const TYPE_PROJECTS = ['.', 'scripts', 'lint', 'e2e'];

/** The indented lines below a complaint belong to it. */
export const complaintsIn = (output: string): string[] =>
  output.split(/\n(?=\S)/).filter((complaint) => complaint.trim());

const isAbout = (folders: string[], complaint: string) => folders.some((folder) => complaint.startsWith(`${folder}/`));

/** File, line and kind. The words after them may name whatever else there is. */
const placeOf = (complaint: string) => /^.*?error TS\d+/.exec(complaint)?.[0] ?? complaint;

/** What is wrong in the folders, and what is wrong elsewhere now but wasn't before they changed. */
export function complaintsCausedBy(folders: string[], now: string[], before: string[]): string[] {
  const old = before.map(placeOf);
  return now.filter((complaint) => isAbout(folders, complaint) || !old.includes(placeOf(complaint)));
}

async function compile(project: string, root: string): Promise<string[]> {
  const { isOk, output } = await run('tsc', ['--noEmit', '--project', project], {}, root);
  if (isOk) return [];
  // As a complaint it would seem an old one: the compiler would break off in the copy, too.
  if (!/error TS\d/.test(output)) throw new Error(`The compiler broke off in "${project}".\n${output}`);
  const complaints = complaintsIn(output);
  // The stand-in is written against the app's shapes, which only the app's project can see. That one judges it.
  return project === '.' ? complaints : complaints.filter((complaint) => !complaint.startsWith('backend/'));
}

const compileAll = async (root = '.') =>
  (await Promise.all(TYPE_PROJECTS.map((project) => compile(project, root)))).flat();

const NOT_COPIED = ['.git', '.cache', 'node_modules', 'dist', 'android', 'ios'];

/** A copy of the project in which only these folders are as they were committed last. */
async function copyWithoutChangesIn(folders: string[]): Promise<string> {
  const copy = temporaryFolder();
  cpSync('.', copy, { recursive: true, filter: (path) => !NOT_COPIED.includes(path) });
  symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
  for (const folder of folders) {
    rmSync(join(copy, folder), { recursive: true });
    const archive = join(copy, 'committed.tar');
    const { isOk } = await run('git', ['archive', `--output=${archive}`, 'HEAD', folder]);
    if (isOk) await run('tar', ['-xf', archive, '-C', copy]);
  }
  return copy;
}

export async function checkTypes(folders?: string[]): Promise<Outcome> {
  const now = await compileAll();
  const isAllInside = !folders || now.every((complaint) => isAbout(folders, complaint));
  const caused = isAllInside
    ? now
    : complaintsCausedBy(folders, now, await compileAll(await copyWithoutChangesIn(folders)));
  return asOne({ isOk: caused.length === 0, output: caused.join('\n') });
}
