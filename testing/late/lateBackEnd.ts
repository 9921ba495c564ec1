import { remove } from 'es-toolkit';

import { createBackend } from '../../backend/app.ts';
import type { Dice } from '../../e2e/roam/dice.ts';
import { createStandIn } from '../standIn';

/** What becomes of a request that changes something. */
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
type Fate = keyof typeof FATES;
const fates = Object.keys(FATES) as Fate[];

/** The back end's own words, which don't say what of. */
export const REFUSAL = 'That is not possible.';

/** In seconds. The last ones are longer than the app waits for any call. */
const DELAYS = [1, 3, 6, 9, 11, 14, 18, 24, 30, 70];

const CHANGES =
  /^\/(so\/|portal\/(address|cart|payment|checkout|order|user$|user\/v2|wallet\/delete|consult\/(book|resch|cancel|form)|growth\/(task|rew|rem|boo|act|log-d)))/;
/** The provider's, and what no customer waits for. */
const SPARED = /^\/(images|portal\/(gateway|utility\/app-events))/;

const nameOf = ({ method, url }: Request) => `${method} ${new URL(url).pathname.replace('/portal/', '')}`;
const breakOff = () => Promise.reject(new TypeError('Failed to fetch'));

/**
 * A back end behind a line that gets slow and loses requests once `isTroubled`. It has a clock of its own, which only
 * `pass` moves: what is on its way there arrives whatever becomes of the app.
 */
export function createLateBackEnd(dice: Dice, note: (line: string) => void) {
  const backend = createBackend({ brand: 'ZV', log: note });
  const state = { isTroubled: false, seconds: 0 };
  const waits: { until: number; end: () => void }[] = [];
  const wait = (seconds: number) =>
    seconds && new Promise<void>((end) => void waits.push({ until: state.seconds + seconds, end }));

  async function change(request: Request): Promise<Response> {
    const name = nameOf(request);
    const fate = dice.pick(fates, (it) => FATES[it]);
    const seconds = fate.endsWith('late') ? dice.pick(DELAYS) : 0;
    note(`    ${name} is ${fate}${seconds ? ` by ${seconds} s` : ''} ${(await request.clone().text()).slice(0, 150)}`);
    if (fate === 'refused') return Response.json({ isError: true, message: REFUSAL }, { status: 400 });
    if (fate === 'lost on its way there') return breakOff();
    if (fate === 'arriving late' || fate === 'carried out late') await wait(seconds);
    if (fate === 'arriving late' && request.signal.aborted) return breakOff();
    const answer = await backend.fetch(request);
    if (seconds) note(`    ${name} takes effect: ${answer.status}`);
    if (fate === 'lost on its way back') return breakOff();
    if (fate === 'answered late') await wait(seconds);
    return answer;
  }

  async function look(request: Request): Promise<Response> {
    const fate = dice.pick(['sound', 'late', 'lost'], (it) => (it === 'sound' ? 8 : 1));
    const seconds = fate === 'late' ? dice.pick(DELAYS) : 0;
    if (fate !== 'sound') note(`    ${nameOf(request)} is ${fate}${seconds ? ` by ${seconds} s` : ''}`);
    if (fate === 'lost') return breakOff();
    await wait(seconds);
    return backend.fetch(request);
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
    standIn: createStandIn('ZV', { ...backend, fetch }),
    pass(seconds: number): void {
      state.seconds += seconds;
      for (const { end } of remove(waits, ({ until }) => until <= state.seconds)) end();
    },
  };
}
