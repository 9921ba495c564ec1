import { globSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';

import type { Outcome } from '../../scripts/checks.ts';
import { run } from '../../scripts/tools.ts';
import type { Platform } from './modules/types.ts';
import { STORIES, type Story } from './story.ts';

export async function findStories(words: string[] = []): Promise<Story[]> {
  const folder = join(import.meta.dirname, 'stories');
  for (const file of globSync('*.ts', { cwd: folder }).toSorted()) await import(join(folder, file));
  return STORIES.filter(({ name }) => words.every((word) => name.toLowerCase().includes(word.toLowerCase())));
}

/** Tells each story on each of its platforms, in a process of its own: a phone's clock is that of its whole process. */
export async function tellStories(stories: Story[], bundleFor: (platform: Platform) => string): Promise<Outcome> {
  const waiting = stories.flatMap(({ name, platforms }) => platforms.map((platform) => ({ name, platform })));
  const total = waiting.length;
  const failures: string[] = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { name, platform } = next;
      const { isOk, output } = await run('node', ['e2e/phone/run.ts', platform, bundleFor(platform), name]);
      if (!isOk) failures.push(`${name}, on ${platform}\n${output.trim()}`);
    }
  };
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 4) }, work));
  return { passed: total - failures.length, failed: failures.length, report: failures.join('\n\n') };
}
