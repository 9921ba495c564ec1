type Method = (...words: unknown[]) => unknown;

/** These answer through a callback, the last of their words. */
const BY_CALLBACK = /^RNCAsyncStorage\.|^Networking\.clearCookies$/;

/** Lets a phone leave calls unanswered, as real ones do now and then. */
export class Silence {
  /** What was never answered, such as "ExpoCellular.getCarrierNameAsync". */
  readonly unanswered = new Set<string>();
  readonly #calls?: RegExp;

  /** The calls whose answer never comes. */
  constructor(calls?: RegExp) {
    this.#calls = calls;
  }

  /** The same module, which may not answer. */
  over(name: string, module: object): object {
    if (!this.#calls) return module;
    return Object.fromEntries(
      Object.entries(module).map(([key, value]) => [
        key,
        value instanceof Function ? this.#cover(`${name}.${key}`, value as Method) : value,
      ]),
    );
  }

  #cover =
    (call: string, method: Method): Method =>
    (...words) => {
      if (!this.#calls?.test(call)) return method(...words);
      if (BY_CALLBACK.test(call)) {
        this.unanswered.add(call);
        return method(...words.slice(0, -1), () => undefined);
      }
      const answer = method(...words);
      if (!(answer instanceof Promise)) return answer;
      this.unanswered.add(call);
      // Nobody hears of its failure either.
      answer.catch(() => undefined);
      return new Promise(() => undefined);
    };
}
