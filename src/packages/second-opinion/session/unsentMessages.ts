import { omit } from 'es-toolkit';
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { converted, filledText, list, needed, oneOf, orElse, record, table, text } from '@/core/shape';

import { lastingStorage } from '../shell/stores/lastingStorage';
import type { ISentEvent } from './chatParts';

interface IUnsent {
  draft: string;
  /** Messages that are on their way or have failed. */
  messages: readonly ISentEvent[];
}

const NOTHING: IUnsent = { draft: '', messages: [] };

const message = record({
  guid: needed(filledText),
  muid: needed(filledText),
  category: needed(oneOf(['message'])),
  type: needed(oneOf(['text'])),
  text: needed(filledText),
});
/** What an earlier run was about to send stands as not sent: the service takes it once, however often it comes. */
const failed = converted(record({ message: needed(message) }), (event): ISentEvent => ({ ...event, status: 'error' }));
const unsent = table(record({ draft: orElse(text, ''), messages: orElse(list(failed), []) }));

/** By conversation: what the patient has written and the service doesn't hold. The views come and go. */
const useUnsentStore = create<Readonly<Record<string, IUnsent>>>()(
  persist(() => ({}), { name: 'unsent_messages', storage: lastingStorage(unsent) }),
);

export const unsentOf = (guid: string): IUnsent => useUnsentStore.getState()[guid] ?? NOTHING;

function keep(guid: string, changes: Partial<IUnsent>): void {
  const kept = { ...unsentOf(guid), ...changes };
  const isEmpty = kept.draft === '' && kept.messages.length === 0;
  useUnsentStore.setState((all) => (isEmpty ? omit(all, [guid]) : { ...all, [guid]: kept }), true);
}

export const keepDraft = (guid: string, draft: string): void => keep(guid, { draft });

export function keepUntilSent(event: ISentEvent): void {
  const { guid, muid } = event.message;
  const others = unsentOf(guid).messages.filter((it) => it.message.muid !== muid);
  keep(guid, { messages: event.status === 'success' ? others : [...others, event] });
}

/** For a customer who leaves. */
export const forgetUnsent = (): void => void useUnsentStore.setState({}, true);
