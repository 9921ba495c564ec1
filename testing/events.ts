import { omit } from 'es-toolkit';

import { mixpanel } from '@/platform/marketing/mixpanel';

/** What every event says of the phone and the customer. */
const COMMON = ['platform', 'LUMO', 'logged in', 'user type', 'language', 'email', 'Email'];

type Properties = Record<string, unknown>;

// Tests of timers replace it.
const { setImmediate } = globalThis;
const events: [name: string, properties: Properties][] = [];

async function receiveEvents(): Promise<void> {
  await new Promise<void>((resolve) => setImmediate(resolve));
  for (const [operation, name, properties] of mixpanel.takeCalls()) {
    if (operation === 'track') events.push([String(name), omit(properties as Properties, COMMON)]);
  }
}

/**
 * The events since the last look, as they reached Mixpanel, which gets them all: each name, and the properties that are
 * the event's own. Every test starts with none.
 */
export async function takeEvents() {
  await receiveEvents();
  return events.splice(0);
}

/** The properties of each such event that nobody has taken yet. They stay. */
export async function propertiesOf(event: string): Promise<Properties[]> {
  await receiveEvents();
  return events.filter(([name]) => name === event).map(([, properties]) => properties);
}

beforeEach(async () => {
  await takeEvents();
});
