/*
 * Builds a new map of address books for the sample customers, each with its first address
 * selected.
 */
import type { Address } from './data/addresses.ts';
import { homeOf, MEERAS_ADDRESSES, ROHANS_ADDRESS } from './data/addresses.ts';
import { DEV, KAVYA, MEERA, ROHAN } from './data/people.ts';

export interface AddressBook {
  address: Address[];
  /** Where parcels go. */
  selectedAddressId: string;
}

/**
 * Copying each address keeps a change to a book's fields out of the sample data. An empty list
 * would throw, as the first entry's id is read unchecked.
 */
const bookWith = (addresses: readonly Address[]): AddressBook => ({
  address: addresses.map((it) => ({ ...it })),
  selectedAddressId: addresses[0]!.id,
});

/** By customer's id. */
export const newAddressBooks = () =>
  new Map([
    [MEERA.id, bookWith(MEERAS_ADDRESSES)],
    [ROHAN.id, bookWith([ROHANS_ADDRESS])],
    [KAVYA.id, bookWith([homeOf(KAVYA, '7 Jacaranda Lane, Sector 2, HSR Layout', '560102')])],
    [DEV.id, bookWith([homeOf(DEV, '3 Sea Breeze, Hill Road, Bandra West', '400050')])],
  ]);
