import { isValidPincode } from '@/lumo/src/utils/addressValidation';
import type { AddressRecord } from '@/stores/addresses';

import type { FieldKey } from './useAddressForm';

/** "opener": it came with the form. Only what the customer has entered can keep them from saving. */
type Origin = 'opener' | 'customer' | 'lookup';

interface IFieldEntry {
  text: string;
  origin: Origin;
  /** Left empty, it says that it is required. */
  isArmed: boolean;
}

interface IDeliveryDetails {
  pincode: string;
  city: string;
  state: string;
  deliveryMessage: string;
}

/** An address while it is being entered. What is saved is what these fields show. */
export interface IAddressEntry {
  fields: Readonly<Record<FieldKey, IFieldEntry>>;
  /** The field that was used last, and whether it still has the focus. */
  activeInput?: FieldKey;
  isTyping: boolean;
  /** The answer about the pincode that the field holds. */
  deliveryDetails?: IDeliveryDetails;
  /** The pincode that city and state belong to, unless the customer has named them. */
  placeOf?: string;
  /** The state that was last picked from the list. */
  pickedState: string;
  isEdit: boolean;
  /** Every field that is left empty says that it is required, not only the last one that was used. */
  isStrict: boolean;
}

export type EntryChange =
  | { type: 'typed'; key: FieldKey; text: string }
  | { type: 'focused'; key: FieldKey }
  | { type: 'left'; key: FieldKey }
  /** The keyboard has gone, or the list of states. */
  | { type: 'inputClosed' }
  | { type: 'statePicked'; name: string }
  | { type: 'lookedUp'; details: IDeliveryDetails };

export function beginEntry(address: AddressRecord, { isEdit = false, isFromGokwik = false } = {}): IAddressEntry {
  const isStrict = isEdit || isFromGokwik;
  const field = (text = ''): IFieldEntry => ({ text, origin: 'opener', isArmed: isStrict });
  return {
    fields: {
      fullName: field(address.fullName),
      address: field(address.address),
      pincode: field(address.pincode),
      city: field(address.city),
      state: field(address.state),
      phoneNumber: field(address.phoneNumber),
      email: field(address.email),
    },
    isTyping: false,
    placeOf: address.pincode,
    pickedState: '',
    isEdit,
    isStrict,
  };
}

const withField = (entry: IAddressEntry, key: FieldKey, change: Partial<IFieldEntry>): IAddressEntry => ({
  ...entry,
  fields: { ...entry.fields, [key]: { ...entry.fields[key], ...change } },
});

const PLACE = ['city', 'state'] as const;

/** The town of one pincode never stands beside another, however long the lookup takes. */
function afterPincodeChange(entry: IAddressEntry): IAddressEntry {
  const { text } = entry.fields.pincode;
  const isAnother = isValidPincode(text) && text !== entry.placeOf;
  const stale = PLACE.filter((key) => isAnother && entry.fields[key].origin !== 'customer');
  const unanswered: IAddressEntry = { ...entry, deliveryDetails: undefined };
  return stale.reduce((rest, key) => withField(rest, key, { text: '', isArmed: false }), unanswered);
}

function afterLookup(entry: IAddressEntry, details: IDeliveryDetails): IAddressEntry {
  const { pincode, city, state } = entry.fields;
  if (details.pincode !== pincode.text) return entry;
  const answered: IAddressEntry = { ...entry, deliveryDetails: details, placeOf: details.pincode };
  // The customer may have named their town better than the lookup does, and saved it so.
  const isAsSaved = entry.isEdit && pincode.origin === 'opener';
  if (city.text && state.text && (isAsSaved || !details.city || !details.state)) return answered;

  const filled = PLACE.filter((key) => details[key]).reduce(
    (rest, key) => withField(rest, key, { text: details[key], origin: 'lookup' }),
    answered,
  );
  if (filled.fields.state.text || !entry.pickedState) return filled;
  return withField(filled, 'state', { text: entry.pickedState, origin: 'customer' });
}

export const isTypingIn = ({ isTyping, activeInput }: IAddressEntry, key: FieldKey): boolean =>
  isTyping && activeInput === key;

export function changeEntry(entry: IAddressEntry, change: EntryChange): IAddressEntry {
  switch (change.type) {
    case 'typed': {
      const { key, text } = change;
      const used: IAddressEntry = { ...entry, activeInput: key, isTyping: true };
      const typed = withField(used, key, { text, origin: 'customer', isArmed: entry.isStrict });
      return key === 'pincode' ? afterPincodeChange(typed) : typed;
    }
    case 'focused':
      return { ...entry, activeInput: change.key, isTyping: true };
    case 'left':
      return isTypingIn(entry, change.key) ? { ...entry, isTyping: false } : entry;
    case 'inputClosed':
      return entry.activeInput ? withField({ ...entry, isTyping: false }, entry.activeInput, { isArmed: true }) : entry;
    case 'statePicked':
      return withField({ ...entry, pickedState: change.name }, 'state', { text: change.name, origin: 'customer' });
    case 'lookedUp':
      return afterLookup(entry, change.details);
  }
}
