import { logError } from '@/core/errors/logError';

type Listener = () => unknown;

const arrivals = new Set<Listener>();
const departures = new Set<Listener>();

/** Whatever follows a login, or the launch once it knows the customer, such as fetching the cart. Guests count too. */
export function whenCustomerIsKnown(listener: Listener): () => void {
  arrivals.add(listener);
  return () => void arrivals.delete(listener);
}

/**
 * Every store, cache and SDK session that holds anything of a customer registers here what makes it forget.
 * A guest who logs in is still the same customer: basket and answers go with them.
 */
export function whenCustomerLeaves(forget: Listener): () => void {
  departures.add(forget);
  return () => void departures.delete(forget);
}

/** One that fails holds up no other. */
async function runAll(listeners: ReadonlySet<Listener>, context: string): Promise<void> {
  await Promise.all(
    [...listeners].map(async (listener) => {
      try {
        await listener();
      } catch (error) {
        logError(error, { context });
      }
    }),
  );
}

export const announceCustomer = (): Promise<void> => runAll(arrivals, 'announceCustomer');

let departed = 0;

/** Runs when the customer in force ceases to be it: log-out, a lapsed login, a deleted account, another one's login. */
export function resetCustomer(): Promise<void> {
  departed += 1;
  return runAll(departures, 'resetCustomer');
}

/** For whoever waits for an answer: tells afterwards whether it would reach the customer who asked. */
export function watchCustomer(): () => boolean {
  const before = departed;
  return () => departed === before;
}
