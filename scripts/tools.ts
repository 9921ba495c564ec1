/*
 * Runs command line tools and hands out temporary folders. Child processes get an environment
 * prepared once at load, to which a caller may add settings. The folders are noted in a list
 * shared by the whole process, which is worked off when it exits.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A developer's own build settings stay out of what is checked. */
const environment = Object.fromEntries(
  Object.entries({ ...process.env, EXPO_NO_DOTENV: '1' }).filter(([name]) => !name.startsWith('EXPO_PUBLIC_')),
);

export interface Run {
  isOk: boolean;
  /** All it printed, in order. */
  output: string;
}

/**
 * Never rejects: a tool that can't be started gives `isOk: false` with the reason as its output.
 * `settings` are applied last, so they can bring back an EXPO_PUBLIC_ variable that was filtered
 * out.
 */
export function run(tool: string, args: string[], settings: Record<string, string> = {}, cwd = '.'): Promise<Run> {
  return new Promise((resolve) => {
    const child = spawn(tool, args, {
      cwd,
      env: { ...environment, ...settings },
      stdio: ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    // Chunks are joined before they are decoded, since a character of several bytes may be split
    // between two.
    const printed: Buffer[] = [];
    child.stdout.on('data', (chunk: Buffer) => printed.push(chunk));
    child.stderr.on('data', (chunk: Buffer) => printed.push(chunk));
    child.on('error', (error) => resolve({ isOk: false, output: error.message }));
    // Unlike "exit", "close" comes after both streams have ended, so no output is lost. After an
    // "error" this second resolve has no effect.
    child.on('close', (code) => resolve({ isOk: code === 0, output: Buffer.concat(printed).toString() }));
  });
}

const temporaryFolders: string[] = [];

function cleanUpAtTheEnd(): void {
  process.on('exit', () => {
    // Exit handlers can't wait for promises, hence the synchronous removal.
    for (const folder of temporaryFolders) rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
  });
  // A signal would end the process without that event.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));
}

/** Gone when the process ends. */
export function temporaryFolder(): string {
  // The list is empty only before the first folder, so the handlers are registered once.
  if (temporaryFolders.length === 0) cleanUpAtTheEnd();
  const folder = mkdtempSync(join(tmpdir(), 'wellbeing-app-'));
  temporaryFolders.push(folder);
  return folder;
}
