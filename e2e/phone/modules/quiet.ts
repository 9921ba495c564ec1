/** Methods that do nothing a story could see. */
export const quiet = (names: string) =>
  Object.fromEntries(names.split(' ').map((name) => [name, (): undefined => undefined]));

export const LISTENING = quiet('addListener removeListeners');
