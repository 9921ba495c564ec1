import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import type { Browser, Page } from 'playwright-core';

import type { Brand } from '../../backend/data/brands.ts';
import { DEV, ISHA, KAVYA, MEERA, NEHA, type Person, ROHAN, TARA, ZOYA } from '../../backend/data/people.ts';
import type { LedgerLine } from '../../backend/ledger.ts';
import { PHONE } from '../../scripts/browser.ts';
import type { GetApp } from '../../scripts/builds.ts';
import { createPhone, type Phone } from '../../testing/phone.ts';
import { createCustomer } from '../customer.ts';
import { PHOTO } from '../photos.ts';
import { findLeak } from '../runner.ts';
import { createDice } from './dice.ts';
import { pickEntrance, type Step } from './entrances.ts';
import { findBlemish, findWait } from './judge.ts';
import { pickLink } from './links.ts';
import { look, type Sight } from './look.ts';
import { createHands } from './moves.ts';
import { playDoctor, prepare } from './preparations.ts';
import { askStanding, findStale, SCREENS_OF_STANDING } from './standing.ts';
import { watchTill } from './till.ts';
import { watchTraffic } from './traffic.ts';
import { makeTrouble, type Mode, shortenTimeouts } from './trouble.ts';
import { findUnspoken } from './unspoken.ts';

/** Those whose wallet pays for a consultation come twice. Eleven, so that each meets every brand. */
const PEOPLE = [undefined, MEERA, TARA, ROHAN, KAVYA, MEERA, DEV, ISHA, NEHA, ZOYA, ROHAN];
const SMALL_PHONE = { width: 360, height: 640 };
/** Longer than any pause that the app makes by the clock. */
const PATIENCE = 8000;
/** A screen that keeps asking, as for a payment's outcome, is left after this. */
const LONGEST_WAIT = 20_000;
const LONGEST_RUN = 360_000;
const PRESSES_PER_ENTRANCE = 12;
const WITH_DOCTOR = /^SOPatient(Consultation|VideoCall)$/;

export interface Plan {
  mode: Mode;
  seed: number;
  brand: Brand;
  presses: number;
}

export interface Outcome {
  who: string;
  /** Fewer than planned after a find, or when the time ran out. */
  presses: number;
  routes: Set<string>;
  servedRoutes: string[];
  sold: LedgerLine[];
  find?: string;
  /** Faults that the app or the back end caught themselves. */
  remarks: Set<string>;
  /** Controls that lack a role or a spoken label, each with a route that shows it. */
  unspoken: Map<string, string>;
  /** The folder with picture and log. */
  evidence: string;
}

/** A page that the app restarts can't be asked for a moment. */
const isReload = (error: unknown) => /context was destroyed|page is navigating/i.test(String(error));

async function ask<T>(page: Page, question: () => T | Promise<T>): Promise<T> {
  try {
    return await page.evaluate(question);
  } catch (error) {
    if (!isReload(error)) throw error;
    await page.waitForLoadState();
    return page.evaluate(question);
  }
}

/** Runs in every frame. A foreign page passes on what it is told, and so a login among it shows as a request. */
function tattle(): void {
  if (location.hostname !== '127.0.0.1') return;
  addEventListener('message', ({ data }) => {
    const heard = encodeURIComponent(JSON.stringify(data));
    fetch(location.href, { headers: { heard } }).catch(() => undefined);
  });
}

/** One customer's visit. It ends at the first find. */
export async function roam({ mode, seed, brand, presses }: Plan, browser: Browser, getApp: GetApp): Promise<Outcome> {
  const person = PEOPLE[seed % PEOPLE.length];
  const dice = createDice(mode, seed);
  const outcome: Outcome = {
    who: person?.firstName ?? 'a guest',
    presses: 0,
    routes: new Set(),
    servedRoutes: [],
    sold: [],
    remarks: new Set(),
    unspoken: new Map(),
    evidence: join('.cache/roam', `${mode}-${seed}`),
  };
  const log: string[] = [];
  let route = 'the launch';
  function report(find?: string | null): void {
    if (find) outcome.find ??= `${find}, on ${route}`;
  }

  // Without a graphics card, drawing animations is most of a run's work.
  const reducedMotion = dice.chance(0.75) ? 'reduce' : 'no-preference';
  const context = await browser.newContext({ ...PHONE, viewport: SMALL_PHONE, reducedMotion });
  if (mode === 'failing') await context.addInitScript(shortenTimeouts);
  await context.addInitScript(tattle);
  context.on('request', (request) => report(findLeak(request)));
  const page = await context.newPage();
  const traffic = watchTraffic(page);
  page.on('popup', (popup) => void popup.close().catch(() => undefined));
  page.on('filechooser', (chooser) => void chooser.setFiles(PHOTO).catch(() => undefined));
  page.on('pageerror', (error) => {
    log.push(`  ${error.stack}`);
    report(`Uncaught ${error.name}: ${error.message}`);
  });
  page.on('console', (message) => {
    const text = message.text();
    log.push(`  ${message.type()}: ${text.slice(0, 1500)}`);
    if (/^(Type|Range|Reference)Error|Minified React error/.test(text))
      outcome.remarks.add(`${text.split(/\n| \{/)[0]}, on ${route}`);
  });

  const { customer, leave } = createCustomer(page, getApp, (line) => {
    log.push(`  back end: ${line}`);
    if (mode === 'sound') outcome.remarks.add(line.split('\n')[0]!);
  });
  let isLoginDue = person !== undefined;
  const backend = await customer.backend(brand);
  const belongings = person && (await prepare(backend, person, dice));
  const till = watchTill(backend, report);
  const endTrouble = makeTrouble(backend, {
    mode,
    seed,
    log: (line) => log.push(`  ${line}`),
    isSpared: (path) => isLoginDue && path.startsWith('/portal/auth/'),
  });
  const { move, follow } = createHands(page, dice, (told) => {
    log.push(`${route}: ${told}`);
    // A double press is one wish.
    if (/^(press|type)/.test(told)) till.wish();
  });

  async function glance(): Promise<Sight> {
    const sight = await ask(page, look);
    route = sight.route ?? route;
    for (const entered of sight.enteredRoutes) outcome.routes.add(entered);
    report(findBlemish(sight));
    return sight;
  }

  /** Waits until the screen is of use. An impatient customer takes it as soon as there is something to press. */
  async function awaitScreen(isPatient: boolean): Promise<Sight> {
    const start = performance.now();
    for (;;) {
      const sight = await glance();
      const waited = performance.now() - start;
      const lack = findWait(sight);
      if (lack && Math.min(waited, traffic.quietFor()) > PATIENCE) report(`${lack} after all requests have ended`);
      const isReady = isPatient ? !lack && (traffic.quietFor() > 0 || waited > 600) : sight.controls.length > 0;
      if (isReady || outcome.find || waited > LONGEST_WAIT) return sight;
      await wait(lack ? 100 : 30);
    }
  }

  const showsForeignPage = () => page.frames().some((frame) => URL.parse(frame.url())?.hostname === '127.0.0.1');

  async function followLink(origin: string): Promise<void> {
    const url = pickLink(dice, origin, outcome.servedRoutes);
    log.push(`${route}: follows ${url.slice(0, 300)}`);
    const wasForeign = showsForeignPage();
    await page.evaluate((link) => testBridge.openLink(link), url);
    await wait(1000);
    if (!wasForeign && showsForeignPage()) report('A link has opened a foreign page inside the app');
  }

  /** Not every brand, nor every spoilt configuration, has every screen. */
  const visit = (name: string, params?: object) =>
    customer.goTo(name, params).catch((error: Error) => {
      if (!error.message.includes('has no route')) throw error;
    });

  async function enter(): Promise<Step[]> {
    const { origin } = new URL(page.url());
    outcome.servedRoutes = await page.evaluate(() => testBridge.servedRoutes());
    if (dice.chance(0.25)) {
      await followLink(origin);
      return [];
    }
    const { route: name, params, trail = [] } = pickEntrance(dice, { brand, person, origin, ...belongings });
    log.push(`${route}: entrance to ${name} ${JSON.stringify(params ?? {})}`);
    await visit(name, params);
    return [...trail];
  }

  /** Follows the screen until it agrees with the back end, or has had the time to. */
  async function awaitTruth(phone: Phone): Promise<void> {
    const start = performance.now();
    for (;;) {
      const sight = await awaitScreen(true);
      const stale = findStale(sight, await askStanding(phone));
      if (!stale || outcome.find) return;
      if (performance.now() - start > LONGEST_WAIT) return report(stale);
      // The list of orders is fetched anew as the result of a cancellation closes.
      if (sight.hasSheet) await page.keyboard.press('Escape');
      await wait(500);
    }
  }

  /** First the screen that the customer is on, which may have outlived a failed change, then all that tell of their things. */
  async function checkStanding({ phoneNumber }: Person): Promise<void> {
    endTrouble();
    if ((await ask(page, () => testBridge.phoneNumber())) !== phoneNumber) return;
    const phone = createPhone(backend);
    await phone.logIn(phoneNumber);
    // What a spoilt answer said is kept for as long as the app runs.
    if (mode === 'spoilt') await customer.open(brand);
    await awaitTruth(phone);
    for (const screen of SCREENS_OF_STANDING) {
      if (outcome.find) return;
      log.push(`${route}: looks at ${screen}`);
      await visit(screen);
      await awaitTruth(phone);
    }
  }

  async function walk(): Promise<void> {
    await customer.open(brand);
    let nextEntrance = dice.pick([0, 0, 5]);
    let trail: Step[] = [];
    let soldSoFar = 0;

    async function takeTurn(): Promise<void> {
      const sight = await awaitScreen(dice.chance(0.85));
      if (outcome.find) return;
      // A spoilt answer may well lack a label.
      if (mode !== 'spoilt') for (const it of await ask(page, findUnspoken)) outcome.unspoken.set(it, route);
      const consultation = till.sold().findLast(({ kind }) => kind === 'consultation');
      if (consultation && WITH_DOCTOR.test(route) && dice.chance(0.4))
        log.push(`${route}: the doctor ${playDoctor(backend, Number(consultation.id), dice)}`);

      if (sight.isLaunched && isLoginDue) {
        await customer.logIn(person!.phoneNumber);
        isLoginDue = false;
      } else if (till.sold().length > soldSoFar) {
        soldSoFar = till.sold().length;
        // The next press would excuse a second purchase that is still on its way.
        await wait(1500);
      } else if (trail.length > 0) {
        const step = trail.shift()!;
        if (await follow(step)) return;
        log.push(`${route}: the trail ends before "${step}"`);
        trail = [];
      } else if (sight.isLaunched && !sight.hasSheet && outcome.presses >= nextEntrance) {
        nextEntrance = outcome.presses + PRESSES_PER_ENTRANCE;
        trail = await enter();
      } else if (await move(sight)) outcome.presses += 1;
    }

    while (outcome.presses < presses && !outcome.find) {
      // The press before may restart the app in the middle of this turn.
      await takeTurn().catch((error: unknown) => (isReload(error) ? page.waitForLoadState() : Promise.reject(error)));
    }
    await awaitScreen(true);
    if (person && !outcome.find) await checkStanding(person);
  }

  const overtime = setTimeout(() => {
    report(`The run took too long (${outcome.presses} presses)`);
    // Ends whatever waits for a page that hangs.
    void page.close();
  }, LONGEST_RUN);
  await walk().catch((error: unknown) => report(String(error).split('\n')[0]));
  clearTimeout(overtime);

  const result = { ...outcome, sold: till.sold() };
  rmSync(outcome.evidence, { recursive: true, force: true });
  mkdirSync(outcome.evidence, { recursive: true });
  writeFileSync(join(outcome.evidence, 'run.log'), log.join('\n'));
  if (outcome.find) {
    await page.screenshot({ path: join(outcome.evidence, 'screen.png') }).catch(() => undefined);
  }
  await context.close();
  leave();
  return result;
}
