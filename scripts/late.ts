// Plays customers on a bad line: answers come up to a minute late, get lost or are refused, and the phone ends the app at
// any moment. Then the line is sound again, and what they see and have read is held against what the back end has.
//
//   npm run late                                  20 runs of each world in each brand, from a new seed
//   npm run late -- --brand RV --world order --seed 81 --runs 1       the run of a find once more
//   npm run late -- --runs 300 --at-once 4
//
// The whole app runs in Jest, on the test's clock: some three minutes of the customer's take a few seconds. A find comes
// with all that has happened, second by second. The frame and the worlds are in testing/late.
import { randomInt } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { BRAND_CODES, readBrand } from './brand.ts';
import { run, temporaryFolder } from './tools.ts';

/** More would fill its memory. */
const MOST_RUNS_OF_A_PROCESS = 20;

const worlds = readdirSync('testing/late/worlds').map((file) => file.replace('.ts', ''));

const { values } = parseArgs({
  options: {
    brand: { type: 'string', multiple: true, default: BRAND_CODES },
    world: { type: 'string', multiple: true, default: worlds },
    seed: { type: 'string', default: String(randomInt(1_000_000)) },
    runs: { type: 'string', default: '20' },
    'at-once': { type: 'string', default: '2' },
  },
});

function refuse(reason: string): never {
  console.error(reason);
  process.exit(1);
}

const numberOf = (name: 'seed' | 'runs' | 'at-once') =>
  /^[1-9]\d*$/.test(values[name]) ? Number(values[name]) : refuse(`--${name} takes a whole number from 1.`);

const [firstSeed, runs, atOnce] = [numberOf('seed'), numberOf('runs'), numberOf('at-once')];
const brands = values.brand.map((word) => readBrand(word));
for (const world of values.world) if (!worlds.includes(world)) refuse(`The worlds are ${worlds.join(', ')}.`);

interface Results {
  testResults: {
    message: string;
    assertionResults: { title: string; status: string; failureMessages: string[] }[];
  }[];
}

const courses = brands.flatMap((brand) => values.world.map((world) => ({ brand, world, clean: 0 })));
const size = Math.min(MOST_RUNS_OF_A_PROCESS, Math.ceil((runs * courses.length) / atOnce));
const batches = courses.flatMap((course) =>
  Array.from({ length: Math.ceil(runs / size) }, (_, index) => {
    const before = index * size;
    return { course, seed: firstSeed + before, runs: Math.min(runs - before, size) };
  }),
);
const folder = temporaryFolder();

async function play({ course, seed, runs: count }: (typeof batches)[number]): Promise<void> {
  const { brand, world } = course;
  const file = join(folder, `${brand}-${world}-${seed}.json`);
  const settings = { LATE_BRAND: brand, LATE_WORLD: world, LATE_SEED: String(seed), LATE_RUNS: String(count) };
  const options = ['--runInBand', '--json', `--outputFile=${file}`, '--cacheDirectory=.cache/jest'];
  const { output } = await run('jest', [...options, 'testing/late/late.test.ts'], settings);
  const { testResults } = JSON.parse(readFileSync(file, 'utf8')) as Results;
  for (const { message, assertionResults } of testResults) {
    if (assertionResults.length === 0) console.log(message || output);
    for (const { title, status, failureMessages } of assertionResults) {
      if (status === 'passed') course.clean += 1;
      // Without the places in the code.
      else console.log(`\n${brand} ${title}: ${failureMessages.join('\n').replaceAll(/\n +at .*/g, '')}`);
    }
  }
}

async function work(): Promise<void> {
  for (let batch = batches.shift(); batch; batch = batches.shift()) await play(batch);
}
console.log(`Seeds ${firstSeed} to ${firstSeed + runs - 1} of ${values.world.join(', ')} in ${brands.join(', ')}.`);
await Promise.all(Array.from({ length: atOnce }, work));

console.log();
for (const { brand, world, clean } of courses) console.log(`${brand} ${world}: ${clean} of ${runs} runs clean`);
process.exit(courses.some(({ clean }) => clean < runs) ? 1 : 0);
