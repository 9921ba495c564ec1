import { delay, noop } from 'es-toolkit';
import type { Mixpanel } from 'mixpanel-react-native';

import type { mixpanel as standIn } from '.';
import { openKit } from '../../kit';

/** At most two seconds in all. */
const LOOKS = { count: 40, pause: 50 };

let account = { token: '', tracksAutomaticEvents: false };
/** The kit tells the former id until it has taken the new one. */
let identified: Promise<unknown> | undefined;

const { tell, ask } = openKit((): Mixpanel => {
  const kit = require('mixpanel-react-native') as typeof import('mixpanel-react-native');
  return new kit.Mixpanel(account.token, account.tracksAutomaticEvents);
});

/** Nothing tells when an iPhone has done it, and until then the id is that of the customer who has left. */
async function reset(kit: Mixpanel): Promise<void> {
  const asked = kit.getDistinctId();
  kit.reset();
  const former = await asked;
  for (let look = 0; look < LOOKS.count && (await kit.getDistinctId()) === former; look += 1) await delay(LOOKS.pause);
}

export const mixpanel: Omit<typeof standIn, 'takeCalls'> = {
  start(token, options) {
    account = { token, ...options };
    tell((kit) => kit.init());
  },
  track: (name, properties) => tell((kit) => kit.track(name, properties)),
  flush: () => tell((kit) => kit.flush()),
  identify(id) {
    identified = ask((kit) => kit.identify(id)).catch(noop);
  },
  reset() {
    identified = ask(reset).catch(noop);
  },
  setPeopleProperties: (properties) => tell((kit) => kit.getPeople().set(properties)),
  async getDistinctId() {
    await identified;
    return ask((kit) => kit.getDistinctId());
  },
};
