/** A method for each of the names, which stand in one text. */
export const methods = <Method>(names: string, make: (name: string) => Method): Record<string, Method> =>
  Object.fromEntries(
    names
      .trim()
      .split(/\s+/)
      .map((name) => [name, make(name)]),
  );

/** Methods that do nothing a story could see. */
export const quiet = (names: string) => methods(names, () => (): undefined => undefined);

export const LISTENING = quiet('addListener removeListeners');
