const wordsIn = (text: string) => text.trim().split(/\s+/);

/** Methods of these names that all do the same. */
export const methods = <Method>(names: string, method: Method): Record<string, Method> =>
  Object.fromEntries(wordsIn(names).map((name) => [name, method]));

/** Methods that do nothing a story could see. */
export const quiet = (names: string) => methods(names, (): undefined => undefined);

export const LISTENING = quiet('addListener removeListeners');
