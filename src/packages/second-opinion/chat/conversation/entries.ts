import { sortBy } from 'es-toolkit';

import type { IChatMessage } from '@/platform/chat';

import type { ISentEvent } from '../../session/chatParts';

/** A line of the conversation. */
export type IEntry = ISentEvent;

export const stored = (message: IChatMessage): IEntry => ({ status: 'success', message });

const placeOf = (entry: IEntry) => (entry.status === 'success' ? entry.message.id : Number.MAX_SAFE_INTEGER);

/** The oldest first, and at the end what the service doesn't hold yet. A message stands once, and stays stored. */
export function withEntries(entries: readonly IEntry[], added: readonly IEntry[]): readonly IEntry[] {
  const byId = new Map(entries.map((entry) => [entry.message.muid, entry]));
  for (const entry of added) {
    if (byId.get(entry.message.muid)?.status !== 'success') byId.set(entry.message.muid, entry);
  }
  return sortBy([...byId.values()], [placeOf]);
}
