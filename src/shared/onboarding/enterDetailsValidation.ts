import { checkForAnyCharacters, validateEmail, validateFirstName, validateLastName } from '@/lumo/src/utils/validation';

export interface ICustomerDetails {
  firstName: string;
  lastName: string;
  email: string;
}

const LONGEST_NAME = 15;

const NAMES = {
  firstName: { start: 'First name', name: 'First Name', isName: validateFirstName },
  lastName: { start: 'Last name', name: 'Last Name', isName: validateLastName },
};

/** What is wrong with a detail as it is typed; nothing when it is fine. `characterPattern` says what a name may hold. */
export function enterDetailsValidation(
  field: keyof ICustomerDetails,
  value: string,
  characterPattern: string,
): string | undefined {
  if (field === 'email') {
    if (!value) return 'Email cannot be empty';
    return validateEmail(value.trim()) ? undefined : 'Please enter a valid email';
  }
  const { start, name, isName } = NAMES[field];
  if (!value) return `${start} cannot be empty`;
  if (!checkForAnyCharacters(value, characterPattern)) return 'Name can only have letters & spaces';
  if (value.length > LONGEST_NAME) return `${start} cannot be more than ${LONGEST_NAME} characters`;
  return isName(value) ? undefined : `Please enter a valid ${name}`;
}
