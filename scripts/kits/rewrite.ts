/** Another template must stop the build: a project that silently lacks its edit fails only on a customer's phone. */
export function rewrite(text: string, place: RegExp, replacement: string): string {
  if (!place.test(text)) throw new Error(`The generated project has no place like ${place}.`);
  return text.replace(place, replacement);
}

/** Adds the lines below the place, unless an earlier run has. */
export const addBelow = (text: string, place: RegExp, lines: string): string =>
  text.includes(lines) ? text : rewrite(text, place, `$&\n${lines}`);
