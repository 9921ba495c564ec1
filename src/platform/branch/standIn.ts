/*
 * Plays the link service inside the app: the address the app was opened with, and later links
 * given to `openLink`, become parameters for the subscribers. The opening address is read once, by
 * whoever subscribes or asks for the latest parameters first, and the others share that promise.
 * Events and identity are held in memory and can be read through two extra methods.
 */
import { Linking } from 'react-native';

import { BRANCH_REFERRER, type BranchParams, type IBranch, type IBranchEvent, type IContentObject } from './types';

interface ILoggedEvent {
  name: string;
  content: IContentObject;
  parameters: BranchParams;
}

const KEPT_EVENTS = 100;

/** The real service knows what a link was made with; here that stands in the link's query. */
function readLink(url: string): BranchParams {
  // A second "?" ends the query: "a?b=1?c" gives "a" and "b=1".
  const [address = '', query = ''] = url.split('?', 2);
  // The mark that tells a link of the service isn't one of its parameters, so it is taken out.
  const { [BRANCH_REFERRER]: _, ...made } = Object.fromEntries(new URLSearchParams(query));
  return { ...made, '+clicked_branch_link': true, '~referring_link': address };
}

/** Stand-in for the service's kit. Links work within the app, and what would be sent is kept for tests to read. */
export function createBranchStandIn() {
  const listeners = new Set<(event: IBranchEvent) => void>();
  const events: ILoggedEvent[] = [];
  const identity: { id?: string; metadata: Record<string, string> } = { metadata: {} };
  let latest: BranchParams = {};
  let opening: Promise<IBranchEvent> | undefined;

  async function readOpening(): Promise<IBranchEvent> {
    const url = await Linking.getInitialURL();
    if (!url?.includes(BRANCH_REFERRER)) return { params: { '+clicked_branch_link': false } };
    latest = readLink(url);
    return { params: latest };
  }

  const branch: IBranch = {
    subscribe(listener) {
      listeners.add(listener);
      opening ??= readOpening();
      // Late subscribers hear of the opening too. Whoever has left before the address was read
      // hears nothing.
      void opening.then((event) => listeners.has(listener) && listener(event));
      return () => void listeners.delete(listener);
    },
    async getLatestReferringParams() {
      await (opening ??= readOpening());
      return latest;
    },
    openLink(url) {
      latest = readLink(url);
      for (const listener of listeners) listener({ params: latest });
    },

    createContentObject: (canonicalIdentifier) => Promise.resolve({ canonicalIdentifier }),
    async logEvent(name, content, parameters) {
      events.push({ name, content, parameters });
      // The 101st event pushes out the oldest.
      if (events.length > KEPT_EVENTS) events.shift();
    },
    setIdentity: (id) => void (identity.id = id),
    setRequestMetadata: (key, value) => void (identity.metadata[key] = value),
  };
  return { ...branch, loggedEvents: (): readonly ILoggedEvent[] => events, identity: () => identity };
}
