// npm test                        everything
// npm test -- lint types          some steps
// npm test -- unit src/core       some unit tests
// npm test -- journeys checkout   the journeys with this word in their name
// npm test -- phones consultation the same for the stories of the phones
import { tellStories } from '../e2e/phone/runner.ts';
import { findStories } from '../e2e/phone/story.ts';
import { findJourneys, runJourneys } from '../e2e/runner.ts';
import { BRAND_CODES } from './brand.ts';
import { launchBrowser } from './browser.ts';
import { browserApps, phoneBundles } from './builds.ts';
import type { Outcome } from './checks.ts';
import { asOne, checkFormat, checkLint, testUnits } from './checks.ts';
import { checkNativeProjects } from './nativeProjects.ts';
import { takeSteps } from './steps.ts';
import { checkTypes } from './typeErrors.ts';

const bundles = phoneBundles();
const apps = browserApps();

/** All that the phones' stories and the journeys need. */
async function checkBundles(): Promise<Outcome> {
  const [forPhones] = await Promise.all([bundles.check(), ...BRAND_CODES.map((brand) => apps(brand))]);
  return asOne(forPhones);
}

async function testFiles(words: string[]): Promise<Outcome> {
  const outcome = await testUnits(words);
  if (outcome.passed + outcome.failed === 0) throw new Error(`No test has "${words.join(' ')}" in its path.`);
  return outcome;
}

async function testJourneys(words: string[]): Promise<Outcome> {
  const journeys = await findJourneys(words);
  if (journeys.length === 0) throw new Error(`No journey has "${words.join(' ')}" in its name.`);
  const browser = await launchBrowser();
  const failures = await runJourneys(journeys, { browser, getApp: apps }).finally(() => browser.close());
  return { passed: journeys.length - failures.length, failed: failures.length, report: failures.join('\n\n') };
}

async function testPhones(words: string[]): Promise<Outcome> {
  const stories = await findStories(words);
  if (stories.length === 0) throw new Error(`No story has "${words.join(' ')}" in its name.`);
  return tellStories(stories, bundles.find);
}

type Step = (words: string[]) => Promise<Outcome>;

// A group's steps run at once. Unit tests and journeys have the machine for themselves: they count real time.
const GROUPS: Record<string, Step>[] = [
  {
    format: () => checkFormat(),
    lint: () => checkLint(),
    types: () => checkTypes(),
    native: checkNativeProjects,
    bundles: checkBundles,
    phones: testPhones,
    // Jest's workers would each compile what all tests share: this does it once for them.
    mount: () => testFiles(['BaseApp/root/App.test.tsx']),
  },
  { unit: testFiles },
  { journeys: testJourneys },
];
const NAMES = GROUPS.flatMap((group) => Object.keys(group));

const chosen = process.argv.slice(2).filter((word) => NAMES.includes(word));
const words = process.argv.slice(2).filter((word) => !NAMES.includes(word));
if (words.length > 0 && !chosen.some((name) => ['unit', 'phones', 'journeys'].includes(name))) {
  console.error(`There is no step "${words[0]}". The steps are ${NAMES.join(', ')}.`);
  process.exit(1);
}

await takeSteps(
  GROUPS.map((group) =>
    Object.fromEntries(
      Object.entries(group)
        .filter(([name]) => chosen.length === 0 || chosen.includes(name))
        .map(([name, step]) => [name, () => step(words)]),
    ),
  ),
);
