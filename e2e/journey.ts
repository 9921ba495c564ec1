import type { Locator, Page } from 'playwright-core';

import type { Backend } from '../backend/app.ts';
import type { Brand } from '../backend/data/brands.ts';

export interface LoginForm {
  phoneNumber: string;
  /** The rest is for a number that is new. */
  firstName?: string;
  lastName?: string;
  email?: string;
}

/** What a customer does with the app, and what checks need besides. */
export interface Customer {
  /** Launches the app. A brand is built when it is first opened, which takes longer than a journey. */
  open: (brand: Brand, path?: string) => Promise<void>;
  /** Logs in without the login's screens: a sample customer by their number, or somebody new with their details. */
  logIn: (who: string | LoginForm) => Promise<void>;
  logOut: () => Promise<boolean>;
  /** Opens a screen or a tab by its route name, above what is open. */
  goTo: (route: string, params?: object) => Promise<void>;
  /** Presses what has this text or this spoken label. */
  tap: (text: string | RegExp) => Promise<void>;
  /** Waits until the text is there to be read. */
  see: (text: string | RegExp) => Promise<void>;
  page: Page;
  /** The back end that this customer's app of a brand talks to; nobody else uses it. */
  backend: (brand: Brand) => Promise<Backend>;
}

export interface Journey {
  name: string;
  story: (customer: Customer) => Promise<void>;
}

export const JOURNEYS: Journey[] = [];

/** A long one starts first, so that the others run beside it and not before it. */
export function journey(name: string, story: Journey['story'], { isLong = false } = {}): void {
  JOURNEYS.splice(isLong ? 0 : JOURNEYS.length, 0, { name, story });
}

// Covered screens stay in the page, unseen.
const visible = (locator: Locator) => locator.filter({ visible: true }).first();

export const see = (page: Page, text: string | RegExp): Promise<void> =>
  visible(page.getByText(text, { exact: true })).waitFor();

export const tap = (page: Page, text: string | RegExp): Promise<void> =>
  visible(page.getByText(text, { exact: true }).or(page.getByLabel(text, { exact: true }))).click();

const watchPage = (page: Page, text: string, selector = 'body') =>
  page.evaluateHandle(
    (sought) => {
      const seen = { hasShown: false };
      const isThere = () => document.querySelector(sought.selector)?.textContent.includes(sought.text) ?? false;
      const observer = new MutationObserver(() => (seen.hasShown ||= isThere()));
      observer.observe(document.body, { childList: true, subtree: true, characterData: true });
      return seen;
    },
    { text, selector },
  );

/** Returns what tells whether the text has been in the page since, however briefly. */
export async function watchFor(page: Page, text: string): Promise<() => Promise<boolean>> {
  const watch = await watchPage(page, text);
  return async () => (await watch.jsonValue()).hasShown;
}

/** For what a step shows only for a moment. The page watches, so a busy machine can't miss it. */
export async function seeInPassing(
  page: Page,
  step: () => Promise<unknown>,
  { text = '', testId }: { text?: string; testId?: string },
): Promise<void> {
  const watch = await watchPage(page, text, testId && `[data-testid="${testId}"]`);
  await step();
  await page.waitForFunction(({ hasShown }) => hasShown, watch);
}

/** Waits until the first screen is chosen, and the app knows who its customer is. */
export async function waitForLaunch(page: Page): Promise<void> {
  await page.waitForFunction(() => typeof testBridge !== 'undefined' && testBridge.isLaunched());
}

export async function goTo(page: Page, route: string, params?: object): Promise<void> {
  await waitForLaunch(page);
  await page.evaluate((target) => testBridge.goTo(target.route, target.params), { route, params });
}
