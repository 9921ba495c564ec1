/** Has the store look for a newer version, and offer it. Only Android can. */
export const checkUpdate = (): void => undefined;
