import { attempt, noop, withTimeout } from 'es-toolkit';

/** Milliseconds. */
const PATIENCE = 20_000;

/** For the bindings of outside services' kits: whatever a kit does wrong stays with that kit. */
export function openKit<Kit>(open: () => Kit) {
  let isTried = false;
  let kit: Kit | null = null;

  /** Opens it at its first use. Never twice: the report of a failure may be meant for this very kit. */
  function find(): Kit | null {
    if (!isTried) {
      isTried = true;
      [, kit] = attempt(open);
    }
    return kit;
  }

  async function run<Result>(act: (kit: Kit) => Result): Promise<Awaited<Result>> {
    const opened = find();
    if (!opened) throw new Error("The service's kit can't be opened.");
    return await act(opened);
  }

  return {
    find,
    /** Acts at once. A failure is dropped. */
    tell: (act: (kit: Kit) => unknown): void => void run(act).catch(noop),
    /** Rejects when the kit fails, or doesn't answer. */
    ask: <Answer>(question: (kit: Kit) => Promise<Answer>, patience = PATIENCE): Promise<Answer> =>
      withTimeout(() => run(question), patience),
  };
}
