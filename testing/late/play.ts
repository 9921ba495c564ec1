import { act, screen } from '@testing-library/react-native';
import { pull } from 'es-toolkit';

import { logoutUser, useRawUserStore } from '@/session/user';

import type { Backend } from '../../backend/app.ts';
import type { Person } from '../../backend/data/people.ts';
import { createDice } from '../../e2e/roam/dice.ts';
import { findStale, askStanding } from '../../e2e/roam/standing.ts';
import { mountApp } from '../mountApp';
import { createPhone, type Phone } from '../phone';
import { createCustomer, type Customer } from './customer';
import { handOver, logIn } from './handOver';
import { createLateBackEnd } from './lateBackEnd';

export interface World {
  /** Leads to where the troubles begin. */
  begin: () => Promise<void>;
  /** Where a link or a tab may lead at any time. */
  ways: readonly (readonly [screen: string, params?: object])[];
  /** A move that finds nothing to press makes room for another one. */
  moves: Readonly<Record<string, () => Promise<unknown>>>;
  /** On which the end is held against the back end. */
  screens: readonly string[];
  /** What else has to be so in the end, as the customer's other phone and the ledger tell. */
  judge: (phone: Phone, backend: Backend) => Promise<void>;
}

export interface WorldOf {
  customer: Person;
  create: (me: Customer) => World;
}

const TURNS = 25;
/** In seconds. */
const PAUSES = [0.2, 1, 1, 3, 7, 12];
const REST = 90;
const NOON = new Date('2026-08-12T12:00:00+05:30');

/** What any customer may do anywhere. */
function commonMoves(me: Customer, { phoneNumber }: Person, state: { isTroubled: boolean }) {
  const { app, dice } = me;
  const setClock = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);
  return {
    goBack: () => me.goBack(),
    answer: () => me.press(screen.queryAllByText(/^(ok|no|retry payment|try again|close|got it)$/i)),
    closeSheet: () => me.press(screen.queryAllByTestId('backdrop', { includeHiddenElements: true }).slice(-1)),
    async lookElsewhere() {
      me.note('turns to another app');
      await app.turn('background');
      await me.pass(dice.pick([2, 15]));
      me.note('comes back');
      await app.turn('active');
    },
    async startAnew() {
      me.note('the phone ends the app, and the customer opens it again');
      me.forgetWishes();
      await app.relaunchAfterKill({ waits: false });
    },
    async logInAnew() {
      if (!useRawUserStore.getState().user.isLoggedIn) return;
      me.note('logs out, and in again');
      me.forgetWishes();
      state.isTroubled = false;
      await act(async () => void logoutUser());
      await me.pass(dice.pick([2, 15]));
      await logIn(phoneNumber);
      await me.pass(2);
      state.isTroubled = true;
    },
    async setClock() {
      const minutes = dice.pick([-60, -5, 5, 15, 60]);
      me.note(`the clock is set by ${minutes} minutes`);
      setClock(minutes);
    },
  };
}

/** One customer's few minutes on a bad line. Answers with what was wrong; `log` gets what happened. */
export async function play(name: string, { customer, create }: WorldOf, seed: number, log: string[]) {
  const note = (text: string) => void log.push(`${line.state.seconds.toFixed(1).padStart(6)} ${text}`);
  const line = createLateBackEnd(createDice(name, seed, 'line'), (text) => note(text));
  const { backend, state } = line;
  const dice = createDice(name, seed);
  const phone = createPhone(backend);
  await phone.logIn(customer.phoneNumber);
  const app = await mountApp({ customer, standIn: line.standIn, now: NOON });
  const me = createCustomer({ app, dice, line, note });
  const world = create(me);
  await world.begin();
  if (!me.sight().route) throw new Error(`The app doesn't start: ${me.sight().texts.join(' ')}`);

  state.isTroubled = true;
  const common = Object.values(commonMoves(me, customer, state));
  const open = () => me.open(...dice.pick(world.ways));
  for (let turn = 0, idleTurns = 0; turn < TURNS; turn += 1) {
    const moves = dice.chance(0.15) ? [dice.pick(common)] : dice.chance(0.1) ? [open] : Object.values(world.moves);
    const before = log.length;
    while (moves.length > 0 && log.length === before) {
      const move = dice.pick(moves);
      pull(moves, [move]);
      await move();
    }
    // They wait for what is to come, but not twice.
    idleTurns = log.length === before ? idleTurns + 1 : 0;
    if (idleTurns > 1) await open();
    await me.pass(dice.pick(PAUSES));
  }
  state.isTroubled = false;
  note('the line is sound again');
  if (dice.chance(0.1)) {
    await handOver(me, customer, backend);
    return me.finds;
  }
  await me.pass(REST);

  const standing = await askStanding(phone);
  const judgeSight = () => {
    const fault = findStale(me.sight(), standing);
    if (fault) me.find(fault);
  };
  if (me.isSure()) judgeSight();
  if (me.sight().isBusy) me.find('Something is still busy');
  me.judgeSales();
  await world.judge(phone, backend);
  for (const route of world.screens) {
    await me.open(route);
    await me.pass(3);
    judgeSight();
  }
  return me.finds;
}
