import { availableParallelism } from 'node:os';

import type { Outcome } from '../../scripts/checks.ts';
import { run } from '../../scripts/tools.ts';
import type { Platform } from './modules/types.ts';
import { PLATFORMS, type Story } from './story.ts';

/** Tells each story on both platforms, in a process of its own: the phone's clock is that of the whole process. */
export async function tellStories(stories: Story[], bundleOf: (platform: Platform) => string): Promise<Outcome> {
  const waiting = stories.flatMap(({ name }) => PLATFORMS.map((platform) => ({ name, platform })));
  const total = waiting.length;
  const failures: string[] = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { name, platform } = next;
      const { isOk, output } = await run('node', ['e2e/phone/run.ts', platform, bundleOf(platform), name]);
      if (!isOk) failures.push(`${name}, on ${platform}\n${output.trim()}`);
    }
  };
  // The journeys run beside them.
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 4) }, work));
  return { passed: total - failures.length, failed: failures.length, report: failures.join('\n\n') };
}
