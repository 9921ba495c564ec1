/*
 * Turns customer details as typed into an error for each checked field and two flags about them
 * all. Each value passes a chain of rules that ends at the first failure, and both flags are then
 * read off the resulting messages.
 */
import { checkForAnyCharacters, validateEmail, validateFirstName, validateLastName } from '@/lumo/src/utils/validation';

export interface ICustomerDetails {
  firstName: string;
  lastName: string;
  email: string;
}

type Field = keyof ICustomerDetails;

interface IDetailError {
  isError: boolean;
  errorMessage: string;
}

const FIELDS: readonly Field[] = ['firstName', 'lastName', 'email'];
const LONGEST_NAME = 15;
const OTHER_CHARACTERS = 'Name can only have letters & spaces';

const NAMES = {
  firstName: { start: 'First name', name: 'First Name', isName: validateFirstName },
  lastName: { start: 'Last name', name: 'Last Name', isName: validateLastName },
};

function errorIn(field: Field, value: string, characterPattern: string): string {
  if (field === 'email') {
    if (!value) return 'Email cannot be empty';
    return validateEmail(value.trim()) ? '' : 'Please enter a valid email';
  }
  const { start, name, isName } = NAMES[field];
  if (!value) return `${start} cannot be empty`;
  // Comes before the length, so a name of 17 characters with a digit in it is told about the
  // digit.
  if (!checkForAnyCharacters(value, characterPattern)) return OTHER_CHARACTERS;
  if (value.length > LONGEST_NAME) return `${start} cannot be more than ${LONGEST_NAME} characters`;
  return isName(value) ? '' : `Please enter a valid ${name}`;
}

/** What is wrong with one detail, or with all of them, as typed. `characterPattern` says what a name may hold. */
export function enterDetailsValidation(
  details: ICustomerDetails,
  characterPattern: string,
  field: Field,
  all = false,
): [errors: Partial<Record<Field, IDetailError>>, isValid: boolean, hasOtherCharacters: boolean] {
  const errors: Partial<Record<Field, IDetailError>> = {};
  // With `all`, `field` has no effect.
  for (const name of all ? FIELDS : [field]) {
    const errorMessage = errorIn(name, details[name], characterPattern);
    errors[name] = { isError: errorMessage !== '', errorMessage };
  }
  const messages = Object.values(errors).map(({ errorMessage }) => errorMessage);
  // An empty message means valid. The last flag compares texts, so no other rule may use the
  // wording of `OTHER_CHARACTERS`.
  return [errors, !messages.some(Boolean), messages.includes(OTHER_CHARACTERS)];
}
