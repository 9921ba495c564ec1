import type { Backend } from '../../backend/app.ts';
import type { LedgerLine } from '../../backend/ledger.ts';

/** Holds what the back end has sold against what the customer has asked for. */
export function watchTill(backend: Backend, report: (find: string) => void) {
  const samples = new Set(backend.ledger().map(({ id }) => id));
  const sold = new Map<string, LedgerLine>();
  let isWished = false;

  function count(): void {
    for (const line of backend.ledger().filter(({ id }) => !samples.has(id))) {
      if (!sold.has(line.id)) {
        if (!isWished) report(`Nobody asked for the ${line.kind} ${line.id}`);
        isWished = false;
      }
      sold.set(line.id, line);
    }
  }

  const { fetch } = backend;
  backend.fetch = (request, env) => fetch(request, env).finally(count);

  return {
    /** Any press may ask for one thing. Presses that have bought nothing don't add up. */
    wish: () => void (isWished = true),
    sold: () => [...sold.values()],
  };
}
