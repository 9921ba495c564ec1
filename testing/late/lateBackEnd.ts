import { remove } from 'es-toolkit';

import { getCurrentBrand } from '@/config/brand';
import { LONGEST_CALL } from '@/core/http';

import { createBackend } from '../../backend/app.ts';
import type { Dice } from '../../e2e/roam/dice.ts';
import { createStandIn } from '../standIn';

/** What becomes of a request that changes something, by its share. */
const FATES = {
  sound: 10,
  refused: 1,
  'lost on its way there': 2,
  'lost on its way back': 3,
  /** A caller that gives up in time has it stopped. */
  'arriving late': 2,
  /** Nobody can stop it any more. */
  'carried out late': 3,
  'answered late': 3,
};

/** And of one that looks something up. */
const LOOKS = { sound: 16, lost: 2, late: 1, 'answered late': 1 };

/** The back end's own words, which don't say what of. */
export const REFUSAL = 'That is not possible.';

/** In seconds. The last ones are longer than the app waits for any call. */
const DELAYS = [1, 3, 6, 9, 11, 14, 18, 24, 30, 70];

const TIME_TO_FAIL = 2;
const TIME_TO_ANSWER = 0.1;

const CHANGES =
  /^\/(so\/|portal\/(address|cart|payment|checkout|order|user$|user\/v2|wallet\/delete|consult\/(book|resch|cancel|form)|growth\/(task|rew|rem|boo|act|log-d)))/;
/** The provider's, and what no customer waits for. */
const SPARED = /^\/(images|portal\/(gateway|utility\/app-events))/;

const nameOf = ({ method, url }: Request) => `${method} ${new URL(url).pathname.replace('/portal/', '')}`;

/**
 * A back end behind a line that gets slow and loses requests once `isTroubled`. It has a clock of its own, which only
 * `pass` moves: what is on its way there arrives whatever becomes of the app.
 */
export function createLateBackEnd(dice: Dice, note: (line: string) => void) {
  const brand = getCurrentBrand();
  const backend = createBackend({ brand, log: note });
  const draw = <Fate extends string>(shares: Record<Fate, number>) =>
    dice.pick(Object.keys(shares) as Fate[], (fate) => shares[fate]);
  const state = {
    isTroubled: false,
    seconds: 0,
    /** When a change was made that the app had given up before: it may have taken back a newer one. */
    strayAt: 0,
  };
  const waits: { until: number; end: () => void }[] = [];
  const wait = (seconds: number) =>
    seconds && new Promise<void>((end) => void waits.push({ until: state.seconds + seconds, end }));
  // None comes at once: they see that something is under way.
  async function refuse(): Promise<Response> {
    await wait(TIME_TO_ANSWER);
    return Response.json({ isError: true, message: REFUSAL }, { status: 400 });
  }
  async function breakOff(): Promise<never> {
    await wait(TIME_TO_FAIL);
    throw new TypeError('Failed to fetch');
  }

  async function change(request: Request): Promise<Response> {
    const name = nameOf(request);
    const fate = draw(FATES);
    const seconds = fate.endsWith('late') ? dice.pick(DELAYS) : 0;
    note(`    ${name} is ${fate}${seconds ? ` by ${seconds} s` : ''} ${(await request.clone().text()).slice(0, 150)}`);
    if (fate === 'refused') return refuse();
    if (fate === 'lost on its way there') return breakOff();
    if (fate === 'arriving late' || fate === 'carried out late') await wait(seconds);
    if (fate === 'arriving late' && request.signal.aborted) return breakOff();
    const answer = await backend.fetch(request);
    if (seconds) note(`    ${name} takes effect: ${answer.status}`);
    if (fate === 'carried out late' && seconds * 1000 > LONGEST_CALL) state.strayAt = state.seconds;
    if (fate === 'lost on its way back') return breakOff();
    await wait(fate === 'answered late' ? seconds : TIME_TO_ANSWER);
    return answer;
  }

  async function look(request: Request): Promise<Response> {
    const fate = draw(LOOKS);
    const seconds = fate.endsWith('late') ? dice.pick(DELAYS) : 0;
    if (fate !== 'sound') note(`    ${nameOf(request)} is ${fate}${seconds ? ` by ${seconds} s` : ''}`);
    if (fate === 'lost') return breakOff();
    if (fate === 'late') await wait(seconds);
    const answer = await backend.fetch(request);
    // By then it tells how things were.
    if (fate === 'answered late') await wait(seconds);
    return answer;
  }

  async function fetch(request: Request): Promise<Response> {
    const { pathname } = new URL(request.url);
    if (!state.isTroubled || SPARED.test(pathname)) return backend.fetch(request);
    return request.method !== 'GET' && CHANGES.test(pathname) ? change(request) : look(request);
  }

  return {
    state,
    /** Asks without any trouble. */
    backend,
    standIn: createStandIn(brand, { ...backend, fetch }),
    /** The second by which all that is on its way has arrived. */
    lastArrival: () => Math.max(0, ...waits.map(({ until }) => until)),
    pass(seconds: number): void {
      state.seconds += seconds;
      for (const { end } of remove(waits, ({ until }) => until <= state.seconds)) end();
    },
  };
}
