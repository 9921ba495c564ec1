import { availableParallelism } from 'node:os';

import { partition } from 'es-toolkit';

import type { Outcome } from '../../scripts/checks.ts';
import { run } from '../../scripts/tools.ts';
import type { Platform } from './modules/types.ts';
import type { Story } from './story.ts';

type FindBundle = (platform: Platform, options: { hasKits?: boolean }) => Promise<string>;

const PLATFORMS: readonly Platform[] = ['android', 'ios'];

/** Tells each story on its platforms, in a process of its own: the phone's clock is that of the whole process. */
export async function tellStories(stories: Story[], findBundle: FindBundle): Promise<Outcome> {
  // The bundle with the kits is made last.
  const inOrder = partition(stories, ({ hasKits }) => !hasKits).flat();
  const waiting = inOrder.flatMap((story) => (story.platforms ?? PLATFORMS).map((platform) => ({ story, platform })));
  const total = waiting.length;
  const failures: string[] = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const { story, platform } = next;
      const bundle = await findBundle(platform, story);
      const { isOk, output } = await run('node', ['e2e/phone/run.ts', platform, bundle, story.name]);
      if (!isOk) failures.push(`${story.name}, on ${platform}\n${output.trim() || 'It never ended.'}`);
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return { passed: total - failures.length, failed: failures.length, report: failures.join('\n\n') };
}
