import { getUniqueId } from '../../device';
import { createCallList } from '../../stand-in';

type Fields = Readonly<Record<string, unknown>>;

interface IMixpanelOptions {
  /** Whether the service counts sessions, updates and the like by itself. */
  tracksAutomaticEvents: boolean;
}

const { operation, takeCalls } = createCallList();

let customerId: string | undefined;

/** Stand-in for the product analytics (Mixpanel). */
export const mixpanel = {
  /** Without a token the service is off. */
  start: operation<[token: string, options: IMixpanelOptions]>('start'),
  track: operation<[name: string, properties: Fields]>('track'),
  /** Sends what is waiting. */
  flush: operation('flush'),
  /** From now on events belong to this customer. */
  identify: operation<[id: string]>('identify', (id) => void (customerId = id)),
  setPeopleProperties: operation<[properties: Fields]>('setPeopleProperties'),
  /** To whom events belong: the customer, or else this installation. */
  getDistinctId: async (): Promise<string> => customerId ?? getUniqueId(),
  takeCalls,
};
