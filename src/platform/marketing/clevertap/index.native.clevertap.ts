/*
 * Hands what the app records to the native CleverTap kit. Commands go through `tell`; the one
 * question, the id, goes through `ask` and comes back by the caller's callback.
 */
import { cloneDeep } from 'es-toolkit';

import type { cleverTap as standIn } from '.';
import { openKit } from '../../kit';

const { tell, ask } = openKit(() => require('clevertap-react-native') as typeof import('clevertap-react-native'));

// Copies, since the kit rewrites the dates in what it is handed, and other services get the same records.
export const cleverTap: Omit<typeof standIn, 'takeCalls'> = {
  recordEvent: (name, properties) => tell((kit) => kit.recordEvent(name, cloneDeep(properties))),
  onUserLogin: (profile) => tell((kit) => kit.onUserLogin(cloneDeep(profile))),
  profileSet: (profile) => tell((kit) => kit.profileSet(cloneDeep(profile))),
  // The kit's callback becomes a promise for `ask`: an id resolves it, a missing one rejects with
  // the error, which `callback` then gets as its first argument.
  getCleverTapID(callback) {
    ask(
      (kit) =>
        new Promise<string>((resolve, reject) => kit.getCleverTapID((error, id) => (id ? resolve(id) : reject(error)))),
    ).then((id) => callback(null, id), callback);
  },
  whenIdChanges: (listener) =>
    tell((kit) =>
      kit.addListener(kit.CleverTapProfileDidInitialize, ({ CleverTapID: id }: { CleverTapID: string }) =>
        listener(id),
      ),
    ),
  registerForPush: () => tell((kit) => kit.registerForPush()),
};
