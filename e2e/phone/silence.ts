type Method = (...words: unknown[]) => unknown;

/** Lets a phone leave promises open, as real ones do now and then. */
export class Silence {
  /** What was never answered, such as "ExpoCellular.getCarrierNameAsync". */
  readonly unanswered = new Set<string>();
  readonly #calls?: RegExp;

  /** The calls whose first promise is never kept. */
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
      const answer = method(...words);
      if (!(answer instanceof Promise) || !this.#calls?.test(call) || this.unanswered.has(call)) return answer;
      this.unanswered.add(call);
      // Nobody hears of its failure either.
      answer.catch(() => undefined);
      return new Promise(() => undefined);
    };
}
