/** No two neighbouring parts can match the same character, so even a long wrong text is refused at once. */
const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d-]+\.)+[a-z]{2,}$/i;

/** The match, whose first element is the address; null when it is none. */
export const validateEmail = (text: string): RegExpMatchArray | null => text.match(EMAIL);

/** `pattern` comes from the server. One that doesn't compile matches nothing. */
export function validatePhoneNumber(text: string, pattern: string): boolean {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return false;
  }
}
