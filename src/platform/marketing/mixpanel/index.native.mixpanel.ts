/*
 * Passes analytics to a Mixpanel object built from `account`, which `start` fills in. `identify`
 * leaves its promise in `identified`, and `getDistinctId` waits for that before it asks.
 */
import { noop } from 'es-toolkit';
import type { Mixpanel } from 'mixpanel-react-native';

import type { mixpanel as standIn } from '.';
import { openKit } from '../../kit';

let account = { token: '', tracksAutomaticEvents: false };
/** The kit tells the former id until it has taken the new one. */
let identified: Promise<unknown> | undefined;

const { tell, ask } = openKit((): Mixpanel => {
  const kit = require('mixpanel-react-native') as typeof import('mixpanel-react-native');
  return new kit.Mixpanel(account.token, account.tracksAutomaticEvents);
});

export const mixpanel: Omit<typeof standIn, 'takeCalls'> = {
  start(token, options) {
    // Set before `tell`, since the opener builds the kit from what `account` holds when it runs.
    account = { token, ...options };
    tell((kit) => kit.init());
  },
  track: (name, properties) => tell((kit) => kit.track(name, properties)),
  flush: () => tell((kit) => kit.flush()),
  identify(id) {
    // A failed identification is swallowed here, so that `getDistinctId` still asks the kit
    // instead of failing with it.
    identified = ask((kit) => kit.identify(id)).catch(noop);
  },
  setPeopleProperties: (properties) => tell((kit) => kit.getPeople().set(properties)),
  async getDistinctId() {
    await identified;
    return ask((kit) => kit.getDistinctId());
  },
};
