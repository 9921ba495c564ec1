import type { ISentEvent, IUIEventHandler } from './chatParts';

/** By which whoever sends a message tells the conversation on the screen. */
export function createUIEventHandler(): IUIEventHandler {
  const listeners = new Set<(event: ISentEvent) => void>();
  return {
    emitMessageEvent: (_, event) => listeners.forEach((listener) => listener(event)),
    addMessageListener({ ccMessageSent }) {
      listeners.add(ccMessageSent);
      return () => void listeners.delete(ccMessageSent);
    },
  };
}
