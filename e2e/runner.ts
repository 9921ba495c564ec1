import { globSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';

import type { Browser, Request } from 'playwright-core';

import { UNANSWERED } from '../backend/app.ts';
import { TOKEN_MARK } from '../backend/customers.ts';
import { PHONE } from '../scripts/browser.ts';
import { BuildError, type GetApp } from '../scripts/builds.ts';
import { createCustomer } from './customer.ts';
import type { Journey } from './journey.ts';
import { JOURNEYS } from './journey.ts';
import { watchLists } from './scrolling.ts';
import { watchStores } from './traces.ts';

const PATIENCE = 20_000;

/** In milliseconds. The longest journey takes a third of it. */
const LONGEST_JOURNEY = 180_000;
const LONGEST_END = 10_000;

/** A journey that waits for what never comes, such as a request, would hold up the whole run for ever. */
function within<T>(limit: number, work: Promise<T>): Promise<T> {
  const silence = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error(`Nothing has come for ${limit / 1000} s.`)), limit).unref();
  });
  return Promise.race([work, silence]);
}

interface World {
  browser: Browser;
  getApp: GetApp;
}

/** The journeys whose name holds all the words. */
export async function findJourneys(words: string[]): Promise<Journey[]> {
  const folder = join(import.meta.dirname, 'journeys');
  for (const file of globSync('**/*.ts', { cwd: folder }).toSorted()) await import(join(folder, file));
  return JOURNEYS.filter(({ name }) => words.every((word) => name.toLowerCase().includes(word.toLowerCase())));
}

/** Whoever has a customer's login can buy in their name, so it goes to nobody but the journey's own back ends. */
export function findLeak(request: Request): string | null {
  const { hostname, origin } = new URL(request.url());
  const sent = [request.url(), JSON.stringify(request.headers()), request.postData()].join('\n');
  return hostname !== 'localhost' && sent.includes(TOKEN_MARK) ? `A login token went to ${origin}` : null;
}

/** The message, and the line of the story it came from. */
function tell(error: unknown): string {
  const lines = error instanceof Error && error.stack ? error.stack.split('\n') : [String(error)];
  return lines.filter((line) => !/^ +at /.test(line) || line.includes('/journeys/')).join('\n');
}

/** The answer is what went wrong, or null. */
async function runJourney({ name, story }: Journey, world: World): Promise<string | null> {
  const log: string[] = [];
  const faults: string[] = [];
  const context = await world.browser.newContext(PHONE);
  context.setDefaultTimeout(PATIENCE);
  await watchStores(context);
  await watchLists(context);
  context.on('request', (request) => {
    const leak = findLeak(request);
    if (leak) faults.push(leak);
  });
  const page = await context.newPage();
  page.on('pageerror', (error) => faults.push(`Uncaught ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    const text = message.text();
    log.push(`${message.type()}: ${text}`);
    // The browser itself remarks on each picture or answer that failed.
    if (message.type() === 'error' && !text.startsWith('Failed to load resource'))
      faults.push(`console.error: ${text}`);
  });

  const { customer, leave } = createCustomer(page, world.getApp, (line) => {
    log.push(`back end: ${line}`);
    // The app forgives most refusals, so nothing else would show an address that the stand-in lacks.
    if (line.startsWith(UNANSWERED)) faults.push(line);
  });
  try {
    await within(LONGEST_JOURNEY, story(customer));
  } catch (error) {
    // No journey's fault, and the same for all.
    if (error instanceof BuildError) throw error;
    faults.unshift(tell(error));
  }

  const evidence = join('.cache/e2e', name.replace(/\W+/g, '-'));
  rmSync(evidence, { recursive: true, force: true });
  if (faults.length > 0) {
    mkdirSync(evidence, { recursive: true });
    writeFileSync(join(evidence, 'console.log'), log.join('\n'));
    // A crashed page has no picture.
    await page.screenshot({ path: join(evidence, 'screen.png') }).catch(() => undefined);
  }
  // What is still held or on its way would reject when the page closes.
  await within(LONGEST_END, page.unrouteAll({ behavior: 'ignoreErrors' })).catch(() => undefined);
  await within(LONGEST_END, context.close()).catch(() => undefined);
  leave();
  return faults.length > 0 ? `${name}\n${faults.join('\n')}\nPicture and log: ${evidence}` : null;
}

/** Runs several at a time; the answers are what went wrong in those that failed. */
export async function runJourneys(journeys: Journey[], world: World): Promise<string[]> {
  const waiting = [...journeys];
  const failures: string[] = [];
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const failure = await runJourney(next, world);
      if (failure) failures.push(failure);
    }
  };
  const workers = Math.min(4, Math.ceil(availableParallelism() / 2));
  // Else one journey's route handler or forgotten wait would end the run, and take all the others' results along.
  const keepStray = (error: unknown) => failures.push(`Nobody awaited this:\n${tell(error)}`);
  process.on('unhandledRejection', keepStray);
  await Promise.all(Array.from({ length: workers }, work)).finally(() => process.off('unhandledRejection', keepStray));
  return failures;
}
