import { once } from 'es-toolkit';
import { AppState } from 'react-native';

import { openKit } from '../../kit';
import type { BranchParams, IBranch, IBranchEvent } from './types';

export { BRANCH_REFERRER } from './types';

const WITHOUT_LINK: IBranchEvent = { params: { '+clicked_branch_link': false } };

const { tell, ask } = openKit(() => require('react-native-branch') as typeof import('react-native-branch'));

const listeners = new Set<(event: IBranchEvent) => void>();
/** How the app was opened. The kit tells that to its first subscriber alone. */
let opening: IBranchEvent | undefined;
/** Not the kit's own, which are those of an earlier run until the service has answered. */
let latest: BranchParams = {};

function hear(event: IBranchEvent): void {
  // While nobody listens, Android is opening the app anew over the same run.
  if (!opening || listeners.size === 0) opening = event;
  if (!event.error && event.params?.['+clicked_branch_link']) latest = event.params;
  for (const listener of Array.from(listeners)) listener(event);
}

/** Resolves with the kit's first event. */
const start = once(
  () =>
    new Promise<void>((resolve) => {
      // Whoever begins to listen after that belongs to a later opening.
      AppState.addEventListener('change', (state) => {
        if (state === 'background' && opening) opening = WITHOUT_LINK;
      });
      tell((kit) =>
        kit.default.subscribe(({ error, params }) => {
          resolve();
          hear({ error, params: params ?? undefined });
        }),
      );
    }),
);

export const branch: IBranch = {
  subscribe(listener) {
    const missed = opening;
    listeners.add(listener);
    void start().then(() => missed && listeners.has(listener) && listener(missed));
    return () => void listeners.delete(listener);
  },
  getLatestReferringParams: () => ask(() => start().then(() => latest)),
  openLink: (url) => tell((kit) => kit.default.openURL(url)),
  receiveLink: () => undefined,

  // The kit's own object takes native memory, so it lives only as long as its event.
  createContentObject: (canonicalIdentifier) => Promise.resolve({ canonicalIdentifier }),
  logEvent: (name, { canonicalIdentifier }, parameters) =>
    ask(async (kit) => {
      const content = await kit.default.createBranchUniversalObject(canonicalIdentifier, {});
      await new kit.BranchEvent(name, content, parameters).logEvent().finally(() => content.release());
    }),
  setIdentity: (id) => tell((kit) => kit.default.setIdentity(id)),
  setRequestMetadata: (key, value) => tell((kit) => kit.default.setRequestMetadata(key, value)),
};
