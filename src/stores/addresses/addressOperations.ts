import { useAppConfigStore } from '@/config/appConfig';
import type { IAnswer } from '@/core/http';
import type { Shape } from '@/core/shape';
import { change, type ChangeOutcome, type IChange, inTurn, useIsChanging } from '@/session/changes';
import { watchCustomer } from '@/session/customer';

import {
  addressListResponse,
  type AddressRecord,
  defaultAddressResponse,
  type PincodeDetails,
  pincodeDetails,
  statesResponse,
} from './addressRecord';
import {
  createAddressApi,
  deleteAddressApi,
  getAddressesApi,
  getPincodeDetailsApi,
  getStatesApi,
  requestAddresses,
  setDefaultAddressApi,
  updateAddressApi,
} from './addressRequests';
import { useAddressStore } from './useAddressStore';

const { getState: store } = useAddressStore;

/** Who has called each operation that hasn't ended: tells whether they are still the customer in force. */
const callers = new Set<() => boolean>();

/** The store tells that the book is busy until the last operation has ended. */
async function whileBusy<T>(operate: () => Promise<T>): Promise<T> {
  const isCallerStillHere = watchCustomer();
  callers.add(isCallerStillHere);
  store().setIsAddressLoading(true);
  try {
    return await operate();
  } finally {
    callers.delete(isCallerStillHere);
    // By now the flag may be that of the next customer's operation.
    if (isCallerStillHere()) store().setIsAddressLoading([...callers].some((isStillHere) => isStillHere()));
  }
}

function read<T>({ isError, data }: IAnswer, shape: Shape<T>): T | undefined {
  return isError ? undefined : shape(data);
}

/** After "warning" the customer has been told why. */
export type AddressOutcome = 'success' | 'warning';

function takeInList(answer: IAnswer): boolean {
  const list = read(answer, addressListResponse);
  if (list) store().updateAddresses(list);
  return list !== undefined;
}

const listParams = () => ({
  goKwikAddressesEnabled: Boolean(useAppConfigStore.getState().appConfig?.goKwikAddressesConfig?.isEnabled),
});

const areStatesKnown = () => Boolean(store().statesOfIndia?.availableRegions);

async function askForStates(): Promise<void> {
  if (areStatesKnown()) return;
  const states = read(await getStatesApi(), statesResponse);
  if (states) store().updateStates(states);
}

/** Resolves to whether they are known. Who comes while the book is busy finds them in the store later. */
export async function getStates(): Promise<boolean> {
  if (!store().isAddressLoading && !areStatesKnown()) await whileBusy(askForStates);
  return areStatesKnown();
}

/** Brings the states along when they aren't known. */
export async function getAddresses(): Promise<void> {
  if (store().isAddressLoading) return;
  const ask = async () => void takeInList(await getAddressesApi(listParams()));
  await whileBusy(() => Promise.all([askForStates(), inTurn('addresses', ask)]));
}

/** May run beside any other operation. */
export const getPincodeDetails = async (pincode: string): Promise<PincodeDetails | undefined> =>
  read(await getPincodeDetailsApi(pincode, { showToast: true }), pincodeDetails);

/** A failed lookup leaves the region empty: whether the address will do is for the back end to say. */
async function lookUpRegion(pincode = ''): Promise<Pick<AddressRecord, 'regionId' | 'regionCode'>> {
  const details = pincodeDetails((await getPincodeDetailsApi(pincode)).data);
  const { region_id: regionId = '', region_code: regionCode = '' } = details?.regionData ?? {};
  return details ? { regionId, regionCode } : {};
}

const refetch = async () => takeInList(await requestAddresses(listParams()));

/** Resolves to the outcome once the list is as the back end has it. */
async function changeList(details: Omit<IChange, 'what' | 'takeIn' | 'refetch'>): Promise<AddressOutcome> {
  const outcome = await change({ what: 'addresses', takeIn: takeInList, refetch, ...details });
  return outcome === 'done' ? 'success' : 'warning';
}

const ENTERED = ['fullName', 'firstName', 'lastName', 'address', 'city', 'state', 'pincode', 'phoneNumber'] as const;

/** The address of the book that is just as it was entered. Of two alike, the newer one. */
const findKept = (entered: AddressRecord): AddressRecord | undefined =>
  store().addresses?.address.findLast(
    (kept) =>
      // The checkout partner's have none.
      (entered.id ? kept.id === entered.id : kept.id) &&
      ENTERED.every((field) => !entered[field] || kept[field] === entered[field]),
  );

interface ISave {
  address: AddressRecord;
  about: string;
  isRegionKnown: boolean;
  send: (body: object) => Promise<IAnswer>;
}

function save({ address, about, isRegionKnown, send }: ISave): Promise<AddressOutcome> {
  let region = {};
  return changeList({
    wish: { about, value: address },
    async prepare() {
      if (!isRegionKnown) region = await lookUpRegion(address.pincode);
    },
    request: () => send({ ...address, ...region, countryId: address.countryId || 'IN' }),
    isMade: () => findKept(address) !== undefined,
    failureText: 'We could not save your address. Please try again.',
    doneText: 'Your address is saved.',
  });
}

/** `earlier` is what its form has sent for it before: an address that came of that is corrected, and gets no double. */
export const createAddress = (
  address: AddressRecord,
  earlier: readonly AddressRecord[] = [],
): Promise<AddressOutcome> =>
  save({
    address: { regionId: '', ...address },
    // Each is another one: none takes the place of one that still waits, nor joins it after a correction.
    about: `new ${JSON.stringify([address, ...earlier])}`,
    isRegionKnown: Boolean(address.regionId && address.regionCode),
    send(body) {
      const made = earlier.map(findKept).findLast(Boolean);
      return made ? updateAddressApi({ ...body, id: made.id }) : createAddressApi(body);
    },
  });

const changeOf = (addressId?: string | number) => `address ${addressId}`;
/** Whether an edit or a deletion of it is on its way. */
export const useIsAddressChanging = (addressId?: string): boolean => useIsChanging('addresses', changeOf(addressId));

export function updateAddress(address: AddressRecord): Promise<AddressOutcome> {
  const { id, regionId = '', regionCode = '' } = address;
  const isRegionKnown = Boolean(regionId && regionCode && (regionId + regionCode).trim());
  return save({ address, about: changeOf(id), isRegionKnown, send: updateAddressApi });
}

export const deleteAddress = (addressId: string | number): Promise<AddressOutcome> =>
  changeList({
    wish: { about: changeOf(addressId) },
    request: () => deleteAddressApi(addressId),
    isMade: () => !store().addresses?.address.some(({ id }) => id === String(addressId)),
    failureText: 'We could not delete this address. Please try again.',
    doneText: 'Your address is deleted.',
  });

/** Parcels go there from now on. The store shows it at once, and tells until the answer that it is on its way. */
export const setDefaultAddress = (addressId: string): Promise<ChangeOutcome> =>
  change({
    what: 'addresses',
    wish: { about: 'delivery address', value: addressId, show: store().showPick },
    request: () => setDefaultAddressApi(addressId),
    takeIn(answer) {
      const chosen = read(answer, defaultAddressResponse);
      if (chosen) store().updateSelectedAddressId(chosen.defaultAddressId);
      return chosen !== undefined;
    },
    refetch,
    isMade: () => store().knownAddressId === addressId,
    failureText: 'We could not change your delivery address. Please try again.',
    doneText: 'Your delivery address is changed.',
  });
