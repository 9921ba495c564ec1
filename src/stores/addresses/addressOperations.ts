import { isEqual } from 'es-toolkit';

import { useAppConfigStore } from '@/config/appConfig';
import { CustomerLeftError } from '@/core/errors/CustomerLeftError';
import type { IAnswer } from '@/core/http';
import type { Shape } from '@/core/shape';
import { change, type ChangeOutcome, inTurn } from '@/session/changes';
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
  read(await getPincodeDetailsApi(pincode), pincodeDetails);

/** A failed lookup leaves the region empty: whether the address will do is for the back end to say. */
async function lookUpRegion(pincode = ''): Promise<Pick<AddressRecord, 'regionId' | 'regionCode'>> {
  const details = pincodeDetails((await getPincodeDetailsApi(pincode)).data);
  const { region_id: regionId = '', region_code: regionCode = '' } = details?.regionData ?? {};
  return details ? { regionId, regionCode } : {};
}

const refetch = async () => void takeInList(await requestAddresses(listParams()));

/** Resolves to the outcome once the list is as the back end has it. */
async function changeList(send: () => Promise<IAnswer>, failureText: string): Promise<AddressOutcome> {
  let before: readonly AddressRecord[] | undefined;
  const outcome = await whileBusy(() =>
    change({
      what: 'addresses',
      request() {
        before = store().addresses?.address;
        return send();
      },
      takeIn: takeInList,
      refetch,
      // Nothing else changes the list meanwhile.
      isMade: () => before !== undefined && !isEqual(before, store().addresses?.address),
      failureText,
    }),
  );
  return outcome === 'done' ? 'success' : 'warning';
}

function save(address: AddressRecord, isRegionKnown: boolean, send: (body: object) => Promise<IAnswer>) {
  const isCallerStillHere = watchCustomer();
  return changeList(async () => {
    const region = isRegionKnown ? {} : await lookUpRegion(address.pincode);
    // It would go out with the next customer's login, into their book.
    if (!isCallerStillHere()) throw new CustomerLeftError();
    return send({ ...address, ...region, countryId: address.countryId || 'IN' });
  }, 'We could not save your address. Please try again.');
}

let creation: { address: AddressRecord; outcome: Promise<AddressOutcome> } | undefined;

/** A form that is on its way out can be pressed once more. That adds nothing. */
export async function createAddress(address: AddressRecord): Promise<AddressOutcome> {
  if (creation && isEqual(creation.address, address)) return creation.outcome;
  const isRegionKnown = Boolean(address.regionId && address.regionCode);
  const current = { address, outcome: save({ regionId: '', ...address }, isRegionKnown, createAddressApi) };
  creation = current;
  const outcome = await current.outcome;
  if (creation === current) creation = undefined;
  return outcome;
}

export function updateAddress(address: AddressRecord): Promise<AddressOutcome> {
  const { regionId = '', regionCode = '' } = address;
  return save(address, Boolean(regionId && regionCode && (regionId + regionCode).trim()), updateAddressApi);
}

export const deleteAddress = (addressId: string | number): Promise<AddressOutcome> =>
  changeList(() => deleteAddressApi(addressId), 'We could not delete this address. Please try again.');

/** Parcels go there from now on. The store shows it at once, and tells until the answer that it is on its way. */
export const setDefaultAddress = (addressId: string): Promise<ChangeOutcome> =>
  whileBusy(() =>
    change({
      what: 'addresses',
      request: () => setDefaultAddressApi(addressId),
      takeIn(answer) {
        const chosen = read(answer, defaultAddressResponse);
        if (chosen) store().updateSelectedAddressId(chosen.defaultAddressId);
        return chosen !== undefined;
      },
      refetch,
      isMade: () => store().knownAddressId === addressId,
      failureText: 'We could not change your delivery address. Please try again.',
      ahead: { value: addressId, show: store().showPick },
    }),
  );
