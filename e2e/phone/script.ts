import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { constants, createContext, runInContext } from 'node:vm';

import type { Clock } from './clock.ts';

type Method = (...words: unknown[]) => unknown;

const namesIn = (owner: string, names: string) => names.split(' ').map((name) => `${owner}.${name}`);

/** What Node's engine has and a phone's lacks. */
const MISSING_ON_PHONES = [
  ...namesIn('globalThis', 'console WebAssembly SharedArrayBuffer Atomics Temporal'),
  ...namesIn('Intl', 'PluralRules RelativeTimeFormat ListFormat DisplayNames Segmenter Locale DurationFormat'),
  'Array.fromAsync',
  'Promise.try',
  'Iterator.from',
  ...namesIn('Iterator.prototype', 'map filter take drop toArray forEach some every find flatMap reduce'),
  ...namesIn(
    'Set.prototype',
    'union intersection difference symmetricDifference isSubsetOf isSupersetOf isDisjointFrom',
  ),
];

const SETUP = `
  ${MISSING_ON_PHONES.map((name) => `delete ${name};`).join('\n')}
  globalThis.HermesInternal = {
    hasPromise: () => true,
    useEngineQueue: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({ 'OSS Release Version': '1.0', Build: 'Release', 'Bytecode Version': 99 }),
    getInstrumentedStats: () => ({}),
    concat: (...texts) => texts.join(''),
  };
`;

/** The forms in which the language itself writes a date. Node's engine guesses at others, too, and a phone's doesn't. */
const DATE = /^\d{4}(-\d\d){0,2}(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$|^\w{3},? \w+ \w+ \d{4}( \S+ GMT.*)?$/;

/** The app's script, in an engine of its own. Native code talks to it from outside. */
export class Script {
  /** With the script's own classes: what native code hands over has to be made of them. */
  readonly globals: typeof globalThis & Record<string, unknown>;
  readonly #report: (fault: unknown) => void;
  readonly #callable = new Map<string, () => Record<string, Method>>();

  constructor(clock: Clock, report: (fault: unknown) => void) {
    this.#report = report;
    this.globals = runInContext(`${SETUP} globalThis`, createContext(constants.DONT_CONTEXTIFY));
    const { globals } = this;
    clock.install(globals);
    this.#watchDates();
    Object.assign(globals, {
      atob: (text: string) => atob(String(text)),
      btoa: (text: string) => btoa(String(text)),
      TextEncoder,
      TextDecoder,
      performance: { now: clock.uptime, timeOrigin: clock.now() },
      requestAnimationFrame: (draw: (time: number) => void) => clock.set(() => draw(clock.uptime()), 16),
      cancelAnimationFrame: clock.clear,
      queueMicrotask: (act: () => void) => void globals.Promise.resolve().then(() => this.try(act)),
      RN$registerCallableModule: (name: string, find: () => Record<string, Method>) =>
        void this.#callable.set(name, find),
    });
  }

  #watchDates(): void {
    const { globals } = this;
    const { Date: Moment } = globals;
    const { parse } = Moment;
    const look = (text: unknown) => {
      if (typeof text === 'string' && !DATE.test(text) && !Number.isNaN(parse(text)))
        this.#report(`A phone can't read the date "${text}"`);
    };
    Moment.parse = (text) => {
      look(text);
      return parse(text);
    };
    globals.Date = new Proxy(Moment, {
      construct(target, words: unknown[], newTarget) {
        if (words.length === 1) look(words[0]);
        return Reflect.construct(target, words, newTarget) as Date;
      },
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

  /** Calls a module of the script that is there for the native side. */
  call(module: string, method: string, ...words: unknown[]): void {
    this.try(() => this.#callable.get(module)!()[method]!(...words.map((word) => this.give(word))));
  }

  /** Tells the app's listeners of a native event. */
  emit = (event: string, body?: unknown): void => this.call('RCTDeviceEventEmitter', 'emit', event, body);

  /** A native value as the script gets it. Plain records, lists, functions and promises cross; all else stays as it is. */
  give(value: unknown): unknown {
    const { Array: List, Object: Plain, Promise: Answer, Error: Failure } = this.globals;
    if (value instanceof Function) return this.#giveMethod(value as Method);
    if (value instanceof Promise) {
      return new Answer((resolve, reject) => {
        value.then(
          (answer) => resolve(this.give(answer)),
          (error: Error) => reject(Plain.assign(new Failure(error.message), { code: 'ERR_NATIVE' })),
        );
      });
    }
    if (value instanceof Array) return List.from(value, (item) => this.give(item));
    if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) return value;
    return Plain.fromEntries(Plain.entries(value).map(([key, inner]) => [key, this.give(inner)]));
  }

  #giveMethod =
    (method: Method): Method =>
    (...words) =>
      this.give(method(...words.map((word) => this.#take(word))));

  /** The app's callbacks hear what native code tells them as values of the script. */
  #take(word: unknown): unknown {
    if (typeof word !== 'function') return word;
    return (...answers: unknown[]) => this.try(() => (word as Method)(...answers.map((answer) => this.give(answer))));
  }
}
