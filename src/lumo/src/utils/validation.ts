/** No two neighbouring parts can match the same character, so even a long wrong text is refused at once. */
export const EMAIL_REGEX = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d-]+\.)+[a-z]{2,}$/i;

/** The match, whose first element is the address; null when it is none. */
export const validateEmail = (text: string): RegExpMatchArray | null => text.match(EMAIL_REGEX);

/** `pattern` comes from the server. One that doesn't compile matches nothing. */
function matches(text: string, pattern: string): boolean {
  try {
    return new RegExp(pattern).test(text);
  } catch {
    return false;
  }
}

export const validatePhoneNumber = matches;
export const checkForAnyCharacters = matches;

/** In any script, a single initial too; blanks alone or a number are no name. */
const isName = (text: string): boolean => /\p{L}/u.test(text) && !/\d/.test(text);

export const validateFirstName = isName;
export const validateLastName = isName;
