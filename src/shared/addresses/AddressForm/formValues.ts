import { omit } from 'es-toolkit';

import type { AddressRecord } from '@/stores/addresses';

import type { IFormValues } from './types';

export const NO_STATE = '-';

function wholeName({ firstName = '', lastName = '', fullName = '' }: AddressRecord): string {
  return firstName || lastName ? `${firstName} ${lastName.replace('.', ' ')}` : fullName;
}

export function valuesOf(stored: AddressRecord = {}): IFormValues {
  const { address = '', pincode = '', city = '', email = '' } = stored;
  return { firstName: wholeName(stored), address, pincode, city, state: stored.state || NO_STATE, email };
}

/** What is saved: the form's values over whatever else the edited address holds. */
export function recordOf(values: IFormValues, edited: AddressRecord = {}): AddressRecord {
  const fullName = values.firstName.trim();
  const words = fullName.split(' ');
  const lastName = words.length > 1 ? words.pop() : '';
  // A region that is missing is looked up; the old one would send the parcel to the old state.
  const kept = values.pincode === edited.pincode ? edited : omit(edited, ['regionId', 'regionCode']);
  return { ...kept, ...values, firstName: words.join(' '), lastName, ...(edited.id && { fullName }) };
}
