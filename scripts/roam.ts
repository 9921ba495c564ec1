// Lets customers press, type, scroll, go back and follow anybody's links at random, and fails on what none may meet: a
// crash, a screen that stays empty or a skeleton, "undefined" and its like, a login sent to a foreign host, a foreign page
// that a link has opened inside the app, an order that nobody asked for, and at the end a screen that tells of orders,
// appointments, tasks, cards, addresses or the balance otherwise than the back end.
//
//   npm run roam                                  60 runs of 60 presses in each mode, from a new seed
//   npm run roam -- --mode spoilt --runs 10       sound, failing (the fault switch) or spoilt (fields of the answers)
//   npm run roam -- --mode failing --seed 4711 --runs 1 --brand RV    the run of a find once more
//   npm run roam -- --presses 200 --at-once 1 --minutes 5
//   npm run roam -- --same-build                  with the app as the last roam built it
//
// It also lists the controls that lack a role or a spoken label, and tells what the customers have bought.
//
// A run's seed chooses its customer, its moves and its troubles. A screen that is drawn a moment later can still lead
// the same seed another way, so a run leaves a log of its moves and troubles, and a find a picture, under .cache/roam.
import { randomInt } from 'node:crypto';
import { cpSync, existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { type Outcome, type Plan, roam } from '../e2e/roam/run.ts';
import { MODES } from '../e2e/roam/trouble.ts';
import { BRAND_CODES, readBrand } from './brand.ts';
import { launchBrowser } from './browser.ts';
import { browserApps } from './builds.ts';

const MOST_AT_ONCE = 3;

const { values } = parseArgs({
  options: {
    mode: { type: 'string', multiple: true, default: [...MODES] },
    brand: { type: 'string', multiple: true, default: BRAND_CODES },
    seed: { type: 'string', default: String(randomInt(1_000_000)) },
    runs: { type: 'string', default: '60' },
    presses: { type: 'string', default: '60' },
    'at-once': { type: 'string', default: String(MOST_AT_ONCE) },
    minutes: { type: 'string', default: '60' },
    'same-build': { type: 'boolean', default: false },
  },
});

function refuse(reason: string): never {
  console.error(reason);
  process.exit(1);
}

const numberOf = (name: 'seed' | 'runs' | 'presses' | 'at-once' | 'minutes') =>
  /^[1-9]\d*$/.test(values[name]) ? Number(values[name]) : refuse(`--${name} takes a whole number from 1.`);

const modes = values.mode.map(
  (word) => MODES.find((mode) => mode === word) ?? refuse(`The modes are ${MODES.join(', ')}.`),
);
const brands = values.brand.map((word) => readBrand(word));
const [firstSeed, runs, presses] = [numberOf('seed'), numberOf('runs'), numberOf('presses')];
const [atOnce, minutes] = [Math.min(numberOf('at-once'), MOST_AT_ONCE), numberOf('minutes')];

const seeds = Array.from({ length: runs }, (_, index) => firstSeed + index);
const waiting = seeds.flatMap((seed) =>
  modes.map((mode): Plan => ({ mode, seed, presses, brand: brands[seed % brands.length]! })),
);
console.log(`Seeds ${firstSeed} to ${seeds.at(-1)}, ${presses} presses each: ${modes.join(', ')}.`);

const build = browserApps();
const folderOf = (brand: string) => join('.cache/roam/builds', brand);
for (const brand of new Set(waiting.map((plan) => plan.brand))) {
  if (values['same-build'] && existsSync(folderOf(brand))) continue;
  const built = await build(brand);
  rmSync(folderOf(brand), { recursive: true, force: true });
  cpSync(built, folderOf(brand), { recursive: true });
}

const browser = await launchBrowser();
const deadline = performance.now() + minutes * 60_000;
const outcomes: (Outcome & Pick<Plan, 'mode'>)[] = [];
const unspoken = new Set<string>();

async function work(): Promise<void> {
  for (let plan = waiting.shift(); plan && performance.now() < deadline; plan = waiting.shift()) {
    const { mode, seed, brand } = plan;
    const outcome = await roam(plan, browser, async () => folderOf(brand));
    outcomes.push({ ...outcome, mode });
    const verdict = outcome.find ? `FOUND after ${outcome.presses} presses: ${outcome.find}` : 'clean';
    console.log(`${mode} ${seed}, ${outcome.who} in ${brand}: ${verdict}`);
    for (const remark of outcome.remarks) console.log(`  caught: ${remark}`);
    for (const [control, route] of outcome.unspoken) {
      if (!unspoken.has(control)) console.log(`  ${control}, on ${route}`);
      unspoken.add(control);
    }
    if (outcome.find || outcome.remarks.size > 0) console.log(`  ${outcome.evidence}`);
  }
}
await Promise.all(Array.from({ length: atOnce }, work));
await browser.close();

const reached = new Set(outcomes.flatMap(({ routes }) => [...routes]));
const missed = new Set(outcomes.flatMap(({ servedRoutes }) => servedRoutes)).difference(reached);
console.log(`\nReached ${reached.size} routes: ${[...reached].toSorted().join(', ')}`);
console.log(`\nNot reached, ${missed.size}: ${[...missed].toSorted().join(', ')}\n`);
for (const mode of modes) {
  const made = outcomes.filter((outcome) => outcome.mode === mode);
  const lack = made.length < runs ? `; no time for ${runs - made.length} more` : '';
  console.log(`${mode}: ${made.filter(({ find }) => !find).length} of ${made.length} runs clean${lack}`);
  const sold = Map.groupBy(
    made.flatMap((outcome) => outcome.sold),
    ({ kind }) => kind,
  );
  for (const [kind, lines] of sold)
    console.log(`  ${kind}s: ${lines.length}, ${lines.filter(({ isCompleted }) => isCompleted).length} completed`);
}
console.log(`Controls without a role or a spoken label: ${unspoken.size}`);
process.exit(outcomes.some(({ find }) => find) ? 1 : 0);
