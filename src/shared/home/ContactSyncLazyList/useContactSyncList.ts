import { use, useEffect, useState } from 'react';

import { AskedAt } from '@/core/answers';
import { logError } from '@/core/errors/logError';
import { textOf } from '@/lumo/src/utils/serverData';
import {
  type ISyncedContacts,
  readSyncedContacts,
  storeSyncedContacts,
  syncedContactsOf,
} from '@/stores/synced-contacts';
import { useLazyWidget } from '@/widgets/data';

export interface IContactSource {
  data?: { apiConfig?: Partial<Parameters<typeof useLazyWidget>[0]> | null } | null;
  /** Nothing is fetched until the page says `false`. */
  dynamicState?: { disableFetch?: boolean } | null;
}

/** A sync that has ended since the back end was asked knows better. */
async function keep(contacts: ISyncedContacts): Promise<void> {
  if (!(await readSyncedContacts())) await storeSyncedContacts(contacts);
}

/** The matches of the last sync. The back end is asked only when the phone has none. */
export function useContactSyncList(source: IContactSource | null | undefined) {
  const [stored, setStored] = useState<ISyncedContacts | 'none'>();
  // The customer may have synced them since the page was last asked for.
  const askedAt = use(AskedAt);
  useEffect(() => {
    readSyncedContacts().then((contacts) => setStored(contacts ?? 'none'), logError);
  }, [askedAt]);

  const { identifier, url, ...options } = source?.data?.apiConfig ?? {};
  const address = textOf(url);
  const isHeldBack = source?.dynamicState?.disableFetch !== false;
  const [{ loading, error, data: answer }] = useLazyWidget({
    ...options,
    identifier: textOf(identifier),
    url: address,
    disabled: stored !== 'none' || !address || isHeldBack,
  });
  useEffect(() => {
    if (answer) void keep(syncedContactsOf(answer));
  }, [answer]);

  const known = stored === 'none' ? answer && syncedContactsOf(answer) : stored;
  const isAnswerDue = address !== '' && (isHeldBack || loading);
  return {
    widgetLoading: loading,
    error,
    contacts: known?.contacts ?? [],
    totalNumberOfContacts: known?.numberOfContacts,
    /** Nothing more will come. */
    isKnown: Boolean(known) || (stored === 'none' && !isAnswerDue),
  };
}
