import { AsyncLocalStorage } from 'node:async_hooks';
import { setImmediate as turnOfNode } from 'node:timers/promises';

interface Timer {
  at: number;
  act: () => void;
  /** Milliseconds between its runs, when it repeats. */
  every?: number;
  /** Whose work waits for it. */
  errand?: Errand;
}

/** Work outside the phone. While it waits for a timer itself, the clock has to go on. */
interface Errand {
  timers: number;
}

/** Nobody is served after hours: the stand-in's last slot of a day begins at 19:00. */
const OPENING_HOUR = 10;

/**
 * The time of a phone and of the back end behind it. It stands still while anything is at work, and then jumps to the
 * next timer. So no story waits, and a busy machine changes none.
 */
export class Clock {
  #now = new Date().setHours(OPENING_HOUR, 0, 0, 0);
  readonly #start = this.#now;
  readonly #timers = new Map<number, Timer>();
  #lastId = 0;
  readonly #errands = new Set<Errand>();
  readonly #errand = new AsyncLocalStorage<Errand>();
  readonly #report: (error: unknown) => void;

  /** A timer that throws ends nobody else's. */
  constructor(report: (error: unknown) => void) {
    this.#report = report;
  }

  readonly now = (): number => this.#now;
  /** Milliseconds since the phone was switched on. */
  readonly uptime = (): number => this.#now - this.#start;

  readonly set = (act: () => void, milliseconds = 0, every?: number): number => {
    this.#lastId += 1;
    const errand = this.#errand.getStore();
    if (errand) errand.timers += 1;
    // Not "at once": a timer that always sets the next one would stop the clock.
    this.#timers.set(this.#lastId, { at: this.#now + Math.max(1, Number(milliseconds) || 0), act, every, errand });
    return this.#lastId;
  };

  readonly clear = (id: unknown): void => void this.#take(Number(id));

  #take(id: number): boolean {
    const errand = this.#timers.get(id)?.errand;
    if (errand) errand.timers -= 1;
    return this.#timers.delete(id);
  }

  async pass(milliseconds: number): Promise<void> {
    const end = this.#now + milliseconds;
    this.set(() => undefined, milliseconds);
    while (this.#now < end) await this.goOn();
  }

  /** Time stands still until the work is done. */
  async standStillFor<Result>(work: () => Promise<Result>): Promise<Result> {
    const errand = { timers: 0 };
    this.#errands.add(errand);
    return this.#errand.run(errand, work).finally(() => this.#errands.delete(errand));
  }

  /** Goes on to the next moment at which something happens. */
  async goOn(): Promise<void> {
    await this.#settle();
    const next = Math.min(...[...this.#timers.values()].map(({ at }) => at));
    if (next === Infinity) throw new Error('Nothing will ever happen on this phone again.');
    this.#now = Math.max(this.#now, next);
    for (const [id, timer] of [...this.#timers].filter(([, { at }]) => at <= this.#now)) {
      // An earlier one may have called it off.
      if (!this.#take(id)) continue;
      if (timer.every !== undefined)
        this.#timers.set(id, { ...timer, errand: undefined, at: this.#now + Math.max(1, timer.every) });
      try {
        timer.act();
      } catch (error) {
        this.#report(error);
      }
      await this.#settle();
    }
  }

  async #settle(): Promise<void> {
    do await turnOfNode();
    while ([...this.#errands].some(({ timers }) => timers === 0));
  }

  /** Gives a world this clock in the place of its own. */
  install(world: typeof globalThis): void {
    const { now, set, clear } = this;
    const { Date: RealDate } = world;
    const setTimer =
      (isRepeated: boolean) =>
      (act: (...words: unknown[]) => void, milliseconds?: number, ...words: unknown[]) =>
        set(() => act(...words), milliseconds, isRepeated ? (milliseconds ?? 0) : undefined);
    Object.assign(world, {
      Date: new Proxy(RealDate, {
        apply: () => new RealDate(now()).toString(),
        construct: (target, words, newTarget) =>
          Reflect.construct(target, words.length > 0 ? words : [now()], newTarget) as Date,
        get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
      }),
      setTimeout: setTimer(false),
      setInterval: setTimer(true),
      clearTimeout: clear,
      clearInterval: clear,
    });
  }
}
