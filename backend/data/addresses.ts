import type { Person } from './people.ts';
import { findPlace } from './places.ts';

export interface Address {
  id: string;
  fullName: string;
  firstName: string;
  lastName: string;
  /** House and street. */
  address: string;
  city: string;
  state: string;
  regionId: string;
  regionCode: string;
  countryId: string;
  pincode: string;
  phoneNumber: string;
  email: string;
}

const MEERA_NAIR = { fullName: 'Meera Nair', firstName: 'Meera', lastName: 'Nair', countryId: 'IN' };

function regionOf(pincode: string) {
  const { city, state } = findPlace(pincode)!;
  return { pincode, city, state: state.name, regionId: String(state.id), regionCode: state.code };
}

export const MEERAS_ADDRESSES: readonly Address[] = [
  {
    ...MEERA_NAIR,
    ...regionOf('560102'),
    id: '88121',
    address: 'Flat 402, Lakeview Residency, 14th Main, HSR Layout',
    phoneNumber: '9000000000',
    email: 'meera.nair@example.com',
  },
  {
    ...MEERA_NAIR,
    ...regionOf('682036'),
    id: '88307',
    address: 'Thekkedath House, Panampilly Nagar',
    phoneNumber: '9000000002',
    email: '',
  },
];

export const ROHANS_ADDRESS: Address = {
  ...regionOf('400050'),
  id: '88140',
  fullName: 'Rohan Mehta',
  firstName: 'Rohan',
  lastName: 'Mehta',
  countryId: 'IN',
  address: '21 Palm Court, Carter Road, Bandra West',
  phoneNumber: '9000000140',
  email: 'rohan.mehta@example.com',
};

/** Where a sample customer lives. */
export function homeOf(person: Person, address: string, pincode: string): Address {
  const { id, firstName, lastName, phoneNumber, email } = person;
  const names = { fullName: `${firstName} ${lastName}`, firstName, lastName };
  return { ...regionOf(pincode), ...names, id: `88${id.slice(-3)}`, countryId: 'IN', address, phoneNumber, email };
}

/** Parcels have come back from Meera's second address, so a part must be paid ahead there. */
export const allowsWholeCash = (addressId: string): boolean => addressId !== MEERAS_ADDRESSES[1]!.id;

/** Whoever signs up with this number has ordered at other shops of the checkout partner. */
export const KNOWN_TO_PARTNER = '9000000120';

const FROM_PARTNER = {
  fullName: 'Kabir Shah',
  firstName: 'Kabir',
  lastName: 'Shah',
  phoneNumber: KNOWN_TO_PARTNER,
  source: 'gokwik',
};

export const PARTNERS_ADDRESSES = [
  {
    ...FROM_PARTNER,
    ...regionOf('400050'),
    aid: 'gk-7301',
    address: '5 Sea Breeze Apartments, Hill Road, Bandra West',
    email: 'kabir.shah@example.com',
  },
  { ...FROM_PARTNER, ...regionOf('380015'), aid: 'gk-7302', address: 'B-12 Shanti Kunj, Satellite Road' },
] as const;
