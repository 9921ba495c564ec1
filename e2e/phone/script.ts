import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { constants, createContext, runInContext } from 'node:vm';

import type { Clock } from './clock.ts';

type Values = Record<string, unknown>;

/** What Node's engine has and a phone's lacks. */
const MISSING_ON_PHONES = [
  'console',
  'WebAssembly',
  'SharedArrayBuffer',
  'Atomics',
  'Temporal',
  ...['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale', 'DurationFormat'].map(
    (name) => `Intl.${name}`,
  ),
  'Array.fromAsync',
  'Promise.try',
  'Iterator.from',
  ...'map filter take drop toArray forEach some every find flatMap reduce'
    .split(' ')
    .map((name) => `Iterator.prototype.${name}`),
  ...'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom'
    .split(' ')
    .map((name) => `Set.prototype.${name}`),
];

const SETUP = `
  ${MISSING_ON_PHONES.map((name) => `delete globalThis.${name};`).join('\n')}
  globalThis.HermesInternal = {
    hasPromise: () => true,
    useEngineQueue: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({ 'OSS Release Version': '1.0', Build: 'Release', 'Bytecode Version': 99 }),
    getInstrumentedStats: () => ({}),
    concat: (...texts) => texts.join(''),
  };
`;

const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

/** The app's script in an engine of its own, which a phone's native side can talk to. */
export class Script {
  /** The script's own classes: what native code hands over has to be made of them. */
  readonly globals: typeof globalThis & Values;
  readonly #report: (fault: unknown) => void;

  constructor(clock: Clock, report: (fault: unknown) => void) {
    const context = createContext(constants.DONT_CONTEXTIFY);
    this.globals = runInContext(`${SETUP} globalThis`, context);
    this.#report = report;
    clock.install(this.globals);
    const { globals } = this;
    Object.assign(globals, {
      atob: (text: string) => atob(String(text)),
      btoa: (text: string) => btoa(String(text)),
      TextEncoder,
      TextDecoder,
      performance: { now: clock.uptime, timeOrigin: clock.now() },
      requestAnimationFrame: (draw: (time: number) => void) => clock.set(() => draw(clock.uptime()), 16),
      cancelAnimationFrame: clock.clear,
      queueMicrotask: (act: () => void) => void globals.Promise.resolve().then(() => this.try(act)),
    });
  }

  run(file: string): void {
    this.try(() => runInContext(readFileSync(file, 'utf8'), this.globals, { filename: basename(file) }));
  }

  /** For what has to be made of the script's own classes. */
  evaluate = <Value>(code: string): Value => runInContext(code, this.globals) as Value;

  /** Calls something of the app's, whose exception is the app's fault. */
  try<Result>(act: () => Result): Result | undefined {
    try {
      return act();
    } catch (error) {
      this.#report(error);
      return undefined;
    }
  }

  /** A native value as the script gets it. Plain records, lists, functions and promises cross; all else stays as it is. */
  give(value: unknown): unknown {
    const { Array: List, Object: Record, Promise: Answer, Error: Failure } = this.globals;
    if (value instanceof Function) return this.#giveFunction(value as (...words: unknown[]) => unknown);
    if (typeof value !== 'object' || value === null) return value;
    if (value instanceof Promise) {
      return new Answer((resolve, reject) =>
        value.then(
          (answer) => resolve(this.give(answer)),
          (error: Error) => reject(Record.assign(new Failure(error.message), { code: 'ERR_NATIVE' })),
        ),
      );
    }
    if (value instanceof Array) return List.from(value, (item) => this.give(item));
    if (!isPlain(value)) return value;
    return Record.fromEntries(Record.entries(value).map(([key, inner]) => [key, this.give(inner)]));
  }

  #giveFunction(act: (...words: unknown[]) => unknown) {
    return (...words: unknown[]) => this.give(act(...words.map((word) => this.#take(word))));
  }

  /** Callbacks hear what native code tells them as values of the script. */
  #take(word: unknown): unknown {
    if (typeof word !== 'function') return word;
    return (...answers: unknown[]) => this.try(() => word(...answers.map((answer) => this.give(answer))) as unknown);
  }
}
