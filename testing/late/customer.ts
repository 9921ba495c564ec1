import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { useOpenPayments } from '@/stores/payments';

import type { LedgerLine } from '../../backend/ledger.ts';
import type { Dice } from '../../e2e/roam/dice.ts';
import type { MountedApp } from '../mountApp';
import { openScreen } from '../openScreen';
import { type createLateBackEnd, REFUSAL } from './lateBackEnd';
import { isInReach, look } from './look';
import { saidToasts } from './saidToasts';

type Control = ReturnType<typeof screen.getByText>;

/** In seconds. */
const LONGEST_SILENCE = 5;
/** Longer than any request is under way. */
const LONGEST_WAIT = 75;

const PARTS = 4;

/** By which the word may come before the deed. */
const LONGEST_LEAD = 2;

const SUCCESS =
  /OrderProcessing|MyProfileOrder|SOPatientConsultation$|placed|added|booked|thank|success|saved|changed|deleted|cancelled/i;
const FAILURE = /still on its way|n’t|n't|not |went wrong|fail|try again|no answer|sorry|already|has been deleted/i;
/** What pages say besides, in no toast. */
const NEWS = /^you are booked|^your (order|payment|consultation|appointment)/i;

/** Which don't say what of. */
const NAMELESS = new RegExp(
  `^(${REFUSAL}|We got no answer|We could not send your answer|Your last request|Something went wrong)`,
);

/** The pressable thing that this is or lies in. */
function controlOf(found: Control | null): Control | null {
  return !found || found.props.onClick ? found : controlOf(found.parent);
}

function stateOf(control: Control | null): 'free' | 'busy' | 'disabled' {
  for (let host = control; host; host = host.parent) {
    const { accessibilityState: state } = host.props;
    if (state?.busy) return 'busy';
    if (state?.disabled) return 'disabled';
  }
  return 'free';
}

export function nameOf({ props, children }: Control): string {
  const inner = children.map((child) => (typeof child === 'string' ? child : nameOf(child))).join(' ');
  return String(props.accessibilityLabel ?? (inner.trim() || props.testID || ''));
}

interface IOptions {
  app: MountedApp;
  dice: Dice;
  line: ReturnType<typeof createLateBackEnd>;
  note: (line: string) => void;
}

/** Their hands and eyes, which also notice what no customer should meet. */
export function createCustomer({ app, dice, line, note }: IOptions) {
  const finds: string[] = [];
  /** What they have read since the start, with the second. */
  const news: { text: string; at: number; lastSeen: number; kind: 'toast' | 'page' | 'route' }[] = [];
  const wishes = new Map<string, { value: string; words: RegExp; at: number }>();
  /** Until then a request from before the phone ended the app may arrive after newer ones. */
  let unsureUntil = 0;
  const busySince = new Map<string, number>();
  /** What the back end has sold, with the second. */
  const sales: (LedgerLine & { at: number })[] = [];
  const known = new Set(line.backend.ledger().flatMap(({ id, isCompleted }) => (isCompleted ? id : [])));
  let sight = look();
  let counted = 0;
  let lastPress: { name: string; at: number; picture: string } | undefined;

  const now = () => line.state.seconds;
  const find = (fault: string) => {
    note(`!!! ${fault}`);
    finds.push(fault);
  };

  function watchTill(): void {
    for (const sale of line.backend.ledger()) {
      if (!sale.isCompleted || known.has(sale.id)) continue;
      known.add(sale.id);
      note(`  the ${sale.kind} ${sale.id} is made`);
      sales.push({ ...sale, at: now() });
    }
  }

  function noticeSign({ isBusy, picture }: typeof sight): void {
    if (isBusy || picture !== lastPress?.picture) lastPress = undefined;
  }

  function read(): void {
    const before = new Set([...sight.texts, ...sight.news]);
    const { route } = sight;
    sight = look();
    const inSight = new Set([...sight.news, ...sight.texts]);
    // The same message once more looks like the one before.
    for (const item of news) if (inSight.has(item.text)) item.lastSeen = now();
    for (const text of inSight) {
      if (before.has(text) || !(FAILURE.test(text) || NEWS.test(text) || sight.news.includes(text))) continue;
      note(`  reads "${text}"`);
      news.push({ text, at: now(), lastSeen: now(), kind: sight.news.includes(text) ? 'toast' : 'page' });
    }
    for (const text of saidToasts.splice(0)) {
      if (before.has(text) || inSight.has(text)) continue;
      note(`  overlooks "${text}"`);
      news.push({ text, at: now(), lastSeen: now(), kind: 'toast' });
    }
    if (!sight.isBusy) busySince.clear();
    if (sight.route !== route) {
      busySince.clear();
      note(`  is on ${sight.route}`);
      news.push({ text: sight.route, at: now(), lastSeen: now(), kind: 'route' });
    }
    noticeSign(sight);
    if (lastPress && now() - lastPress.at > LONGEST_SILENCE) {
      find(`"${lastPress.name}" did nothing for ${LONGEST_SILENCE} seconds`);
      lastPress = undefined;
    }
  }

  async function pass(seconds: number): Promise<void> {
    for (let left = seconds; left > 0; left -= 1) {
      const step = Math.min(left, 1);
      line.pass(step);
      // The app draws at the end of each part. Until then a message that is gone could still hide the next one.
      for (let part = 0; part < PARTS; part += 1) await app.pass((step * 1000) / PARTS);
      watchTill();
      read();
    }
  }

  async function touch(found: readonly Control[], event: 'press' | 'swipeSuccess'): Promise<boolean> {
    const controls = found.filter(isInReach);
    if (controls.length === 0) return false;
    const control = dice.pick(controls);
    const [name, state] = [nameOf(control), stateOf(control)];
    if (state !== 'busy') busySince.delete(name);
    else if (now() - (busySince.get(name) ?? now()) > LONGEST_WAIT) find(`"${name}" stays busy`);
    else busySince.set(name, busySince.get(name) ?? now());
    note(`presses "${name}"${state === 'free' ? '' : `, which is ${state}`}`);
    if (state !== 'free') return false;
    // What is chosen already stays so, and so does a sheet that has to be answered.
    const mayStay = name === 'backdrop' || control.props.accessibilityState?.checked === true;
    if (!mayStay) lastPress = { name, at: now(), picture: look().picture };
    // Awaited itself, it would wait for the answer to what it has sent.
    const fire = () => fireEvent(control, event).catch((error: Error) => find(`"${name}" ended in ${error.message}`));
    await act(async () => void fire());
    // In a second the page may look as before: the same failure once more.
    noticeSign(look());
    return true;
  }

  return {
    app,
    dice,
    find,
    finds,
    sales,
    note,
    /** Another number each time. */
    count: () => (counted += 1),
    now,
    pass,
    sight: () => sight,

    /** One of them. False when there is none, or none that takes a press. */
    press: (found: readonly Control[]) =>
      touch(
        found.flatMap((it) => controlOf(it) ?? []),
        'press',
      ),
    swipe: (found: readonly Control[]) => touch(found, 'swipeSuccess'),

    /** False when there is no such field to type into. */
    async type(label: string, text: string): Promise<boolean> {
      const field = screen.queryAllByLabelText(label).findLast(isInReach);
      if (!field || field.props.editable === false) return false;
      note(`types "${text}" into "${label}"`);
      await fireEvent.changeText(field, text);
      return true;
    },

    async open(name: string, params?: object): Promise<void> {
      note(`opens ${name}`);
      await openScreen(name, params);
      await pass(1);
    },

    async goBack(): Promise<void> {
      if (!navigationRef.current?.canGoBack()) return;
      note(`goes back from ${app.route()?.name}`);
      await act(async () => navigationRef.goBack());
    },

    /** What they want of something from now on; the words are those that news of it has. */
    wish(about: string, value: string, words: RegExp): void {
      if (now() >= unsureUntil) wishes.set(about, { value, words, at: now() });
    },

    /** The phone has ended the app: what they wanted half-way nobody has promised. */
    forgetWishes(): void {
      wishes.clear();
      unsureUntil = Math.max(unsureUntil, line.lastArrival());
    },
    /** No request has outlived its app, or the app's patience: whatever it changes, no page asks again for. */
    isSure: () => unsureUntil === 0 && line.state.strayAt === 0,

    toastsSince: (second: number) =>
      news.flatMap(({ kind, at, text }) => (kind === 'toast' && at > second ? [text] : [])),
    hasRead: (words: RegExp) => news.some(({ text }) => words.test(text)),

    /** The latest wish stands, or they have read since that it doesn't. */
    judgeWish(about: string, kept: string): void {
      const wish = wishes.get(about);
      if (!wish) return;
      const { value, words, at } = wish;
      const isAboutIt = (text: string) => words.test(text) || NAMELESS.test(text);
      const told = news.filter((it) => it.kind !== 'route' && it.lastSeen >= at && isAboutIt(it.text));
      const hasFailed = told.some(({ text }) => FAILURE.test(text));
      const isOvertaken = at < line.state.strayAt;
      if (value !== kept && !hasFailed && !isOvertaken)
        find(`The ${about} is ${kept}, and nobody said that ${value} failed`);

      // The same words may have been said of another one.
      const isAlone = [...wishes.values()].every((it) => it === wish || String(it.words) !== String(words));
      const last = told.at(-1);
      const denies = (text: string) => FAILURE.test(text) && !NAMELESS.test(text) && !/already/i.test(text);
      const isDenied = isAlone && last && last.at > at && denies(last.text);
      if (value === kept && isDenied) find(`The ${about} is ${kept}, after "${last.text}"`);
    },

    /** Whatever was sold has been told. A new start remembers what was being paid, and no more. */
    judgeSales(): void {
      // With its number and the look-up of other orders lost, it can't be found: the next payment asks.
      const isOneNameless = useOpenPayments
        .getState()
        .payments.some(({ orderId, ordersBefore }) => !orderId && !ordersBefore);
      for (const { kind, id, at, payment } of sales) {
        if (isOneNameless && kind === 'order') continue;
        // It is made within the second of its arrival.
        if (!payment && at <= unsureUntil + 1) continue;
        const isTold = news.some((it) => it.at >= at - LONGEST_LEAD && SUCCESS.test(it.text));
        if (!isTold) find(`The ${kind} ${id} was made without a word`);
      }
    },
  };
}

export type Customer = ReturnType<typeof createCustomer>;
