import { address, filledText, flag, list, needed, openRecord, orElse, record, type Shaped, text } from '@/core/shape';

/** Open, since an edited address goes back with all that it came with. */
export const addressRecord = openRecord({
  /** There once the address is stored. */
  id: filledText,
  /** The checkout partner's addresses have this in place of `id`. */
  aid: filledText,
  fullName: text,
  firstName: text,
  /** "." stands for none. */
  lastName: text,
  /** House and street. */
  address: text,
  city: text,
  state: text,
  pincode: text,
  phoneNumber: text,
  email: text,
  regionId: text,
  regionCode: text,
  countryId: text,
  /** "gokwik" for an address of the checkout partner. */
  source: text,
});
export type AddressRecord = Shaped<typeof addressRecord>;

/** What the back end wants of the form. */
export const requiredAddressFields = record({ phoneNumberRequired: flag });
export type IRequiredFields = Shaped<typeof requiredAddressFields>;

export const addressListResponse = openRecord({
  address: orElse(list(addressRecord), []),
  selectedAddressId: text,
  /** The addresses are the checkout partner's: the customer has none with us yet. */
  ifAddressesPoweredByGokwik: flag,
  requiredFields: requiredAddressFields,
});
export type AddressListResponse = Shaped<typeof addressListResponse>;

const stateOfIndia = record({ id: text, code: text, name: needed(filledText) });
export type IAddressStates = Shaped<typeof stateOfIndia>;

export const statesResponse = record({ availableRegions: list(stateOfIndia) });
export type StatesResponse = Shaped<typeof statesResponse>;

export const pincodeDetails = openRecord({
  /** Where it lies. */
  regionData: record({ region_id: text, region_code: text, city: text, state: text }),
  /** When a parcel would arrive. */
  toastText: text,
  /** The lines under a product's pincode field. */
  pincodeBox: record({ data: list(record({ text, image: address })) }),
  pincodeAnalytics: text,
  city: text,
  msg: text,
});
/** `pincode` is the one that was asked for. */
export type PincodeDetails = Shaped<typeof pincodeDetails> & { readonly pincode?: string };

export const defaultAddressResponse = record({ defaultAddressId: text });
