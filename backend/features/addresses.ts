import { ok, refuse } from '../answers.ts';
import { newCustomers } from '../customers.ts';
import type { Address } from '../data/addresses.ts';
import { MEERAS_ADDRESSES } from '../data/addresses.ts';
import { MEERA } from '../data/people.ts';
import { findPlace, STATES } from '../data/places.ts';
import { record, textOf } from '../requests.ts';
import type { Feature } from '../site.ts';

interface AddressBook {
  address: Address[];
  /** Where parcels go. */
  selectedAddressId: string;
}

function readAddress(body: Record<string, unknown>): Omit<Address, 'id'> {
  const [firstName, lastName] = [textOf(body.firstName), textOf(body.lastName)];
  return {
    firstName,
    lastName,
    fullName: textOf(body.fullName) || `${firstName} ${lastName}`.trim(),
    address: textOf(body.address),
    city: textOf(body.city),
    state: textOf(body.state),
    regionId: textOf(body.regionId),
    regionCode: textOf(body.regionCode),
    countryId: textOf(body.countryId),
    pincode: textOf(body.pincode),
    phoneNumber: textOf(body.phoneNumber),
    email: textOf(body.email),
  };
}

/** Why no parcel would arrive there. */
function faultOf({ fullName, address, pincode }: Omit<Address, 'id'>): string | null {
  if (!fullName) return 'Please enter a name.';
  if (!address) return 'Please enter house and street.';
  return findPlace(pincode) ? null : 'We do not deliver to this pincode yet.';
}

/** The customers' address books, and what the forms ask about places. */
export const addresses: Feature = ({ api, shared }) => {
  const customers = shared(newCustomers);
  const books = new Map<string, AddressBook>([
    [MEERA.id, { address: [...MEERAS_ADDRESSES], selectedAddressId: MEERAS_ADDRESSES[0]!.id }],
  ]);
  let lastId = 90_000;

  function bookOf({ id }: { id: string }): AddressBook {
    const book = books.get(id) ?? { address: [], selectedAddressId: '' };
    books.set(id, book);
    return book;
  }
  const show = (book: AddressBook) => ({ ...book, ifAddressesPoweredByGokwik: false, requiredFields: {} });

  api.get('/address/V2', customers.only, (c) => ok(c, show(bookOf(c.get('customer')))));

  api.put('/address/V2', customers.only, record, (c) => {
    const address = readAddress(c.req.valid('json'));
    const fault = faultOf(address);
    if (fault) return refuse(c, 400, fault);
    const book = bookOf(c.get('customer'));
    const id = String(++lastId);
    book.address.push({ ...address, id });
    book.selectedAddressId = id;
    return ok(c, show(book));
  });

  api.post('/address/V2', customers.only, record, (c) => {
    const body = c.req.valid('json');
    const book = bookOf(c.get('customer'));
    const old = book.address.find(({ id }) => id === body.id);
    if (!old) return refuse(c, 404, 'This address has been deleted.');
    const address = readAddress({ ...old, ...body });
    const fault = faultOf(address);
    if (fault) return refuse(c, 400, fault);
    Object.assign(old, address);
    return ok(c, show(book));
  });

  api.delete('/address/V2', customers.only, record, (c) => {
    const { addressId } = c.req.valid('json');
    const book = bookOf(c.get('customer'));
    book.address = book.address.filter(({ id }) => id !== addressId);
    if (book.selectedAddressId === addressId) book.selectedAddressId = book.address[0]?.id ?? '';
    return ok(c, show(book));
  });

  api.post('/address/set-default-address', customers.only, record, (c) => {
    const { addressId } = c.req.valid('json');
    const book = bookOf(c.get('customer'));
    const chosen = book.address.find(({ id }) => id === addressId);
    if (!chosen) return refuse(c, 404, 'This address has been deleted.');
    book.selectedAddressId = chosen.id;
    return ok(c, { defaultAddressId: chosen.id });
  });

  api.get('/address/ruro/states', (c) => ok(c, { availableRegions: STATES }));

  api.get('/utility/v2/pincode', (c) => {
    const place = findPlace(c.req.query('pincode') ?? '');
    if (!place) return refuse(c, 400, 'We do not deliver to this pincode yet.');
    const { city, state } = place;
    return ok(c, {
      regionData: { region_id: state.id, region_code: state.code, city, state: state.name },
      toastText: `Delivery to ${city} in 2 to 4 days`,
    });
  });
};
