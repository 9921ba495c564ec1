/** A part of an address in plain words. One with a stray percent sign, as anybody may write it, stays as it is. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
