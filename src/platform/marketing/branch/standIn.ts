import { Linking } from 'react-native';

import { createCallList } from '../../stand-in';
import { BRANCH_REFERRER, type BranchParams, type IBranch, type IBranchEvent } from './types';

/** The real service knows what a link was made with; here that stands in the link's query. */
function readLink(url: string): BranchParams {
  const [address = '', query = ''] = url.split('?', 2);
  const { [BRANCH_REFERRER]: _, ...made } = Object.fromEntries(new URLSearchParams(query));
  return { ...made, '+clicked_branch_link': true, '~referring_link': address };
}

/** Stand-in for the service's kit. Links work within the app, and what would be sent is kept for tests to read. */
export function createBranchStandIn() {
  const listeners = new Set<(event: IBranchEvent) => void>();
  const { operation, takeCalls } = createCallList();
  const keepEvent = operation<Parameters<IBranch['logEvent']>>('logEvent');
  let latest: BranchParams = {};
  let opening: Promise<IBranchEvent> | undefined;

  async function readOpening(): Promise<IBranchEvent> {
    const url = await Linking.getInitialURL();
    if (!url?.includes(BRANCH_REFERRER)) return { params: { '+clicked_branch_link': false } };
    latest = readLink(url);
    return { params: latest };
  }

  function followLink(url: string): void {
    latest = readLink(url);
    for (const listener of listeners) listener({ params: latest });
  }

  const branch: IBranch = {
    subscribe(listener) {
      listeners.add(listener);
      // Anew for each listener: on Android another link may have opened the app over the same run.
      opening = readOpening();
      void opening.then((event) => listeners.has(listener) && listener(event));
      return () => void listeners.delete(listener);
    },
    async getLatestReferringParams() {
      await (opening ??= readOpening());
      return latest;
    },
    openLink: followLink,
    receiveLink: followLink,

    createContentObject: (canonicalIdentifier) => Promise.resolve({ canonicalIdentifier }),
    logEvent: async (...event) => keepEvent(...event),
    setIdentity: operation('setIdentity'),
    setRequestMetadata: operation('setRequestMetadata'),
  };
  return { ...branch, takeCalls };
}
