import { openKit } from '../kit';

const PHONES_OWN = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'performance',
  'URL',
  'URLSearchParams',
] as const;

/**
 * The kit for calls puts its own things into the place of these. Its timers don't know those that already run, and
 * would end the wrong ones.
 */
function keepPhonesOwn<Kit>(open: () => Kit): Kit {
  const own = PHONES_OWN.map((name) => [name, globalThis[name]]);
  try {
    return open();
  } finally {
    Object.assign(globalThis, Object.fromEntries(own));
  }
}

/** Loads the one for calls by itself. */
export const chatKit = openKit(() =>
  keepPhonesOwn(() => require('@cometchat/chat-sdk-react-native') as typeof import('@cometchat/chat-sdk-react-native')),
);

export const callsKit = openKit(() =>
  keepPhonesOwn(
    () => require('@cometchat/calls-sdk-react-native') as typeof import('@cometchat/calls-sdk-react-native'),
  ),
);
