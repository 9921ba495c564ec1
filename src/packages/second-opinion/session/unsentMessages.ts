import { create } from 'zustand';

import type { ISentEvent } from './chatParts';

interface IUnsent {
  draft: string;
  /** Messages that are on their way or have failed. */
  messages: readonly ISentEvent[];
}

const NOTHING: IUnsent = { draft: '', messages: [] };

/** By conversation: what the patient has written and the service doesn't hold. The views come and go. */
const useUnsentStore = create<Readonly<Record<string, IUnsent>>>(() => ({}));

export const unsentOf = (guid: string): IUnsent => useUnsentStore.getState()[guid] ?? NOTHING;

const keep = (guid: string, changes: Partial<IUnsent>) =>
  useUnsentStore.setState({ [guid]: { ...unsentOf(guid), ...changes } });

export const keepDraft = (guid: string, draft: string): void => keep(guid, { draft });

export function keepUntilSent(event: ISentEvent): void {
  const { guid, muid } = event.message;
  const others = unsentOf(guid).messages.filter(({ message }) => message.muid !== muid);
  keep(guid, { messages: event.status === 'success' ? others : [...others, event] });
}

/** For a customer who leaves. */
export const forgetUnsent = (): void => useUnsentStore.setState({}, true);
