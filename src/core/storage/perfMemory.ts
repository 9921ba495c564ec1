/** What was read or written in this run. All of storage shares this one copy, so that no second one can grow old. */
export const perfMemory = new Map<string, string>();

/** The next read of the key goes to the fast store. */
export function clearKeyFromMemory(key: string): void {
  perfMemory.delete(key);
}
