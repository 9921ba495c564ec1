import { useAppConfigStore } from '@/config/appConfig';
import { anyRecord, openRecord, type Shape, type Shaped } from '@/core/shape';
import { watchCustomer } from '@/session/customer';

import {
  addressListResponse,
  type AddressRecord,
  defaultAddressResponse,
  regionData,
  statesResponse,
} from './addressRecord';
import {
  createAddressApi,
  deleteAddressApi,
  getAddressesApi,
  getPincodeDetailsApi,
  getStatesApi,
  setDefaultAddressApi,
  updateAddressApi,
} from './addressRequests';
import { useAddressStore } from './useAddressStore';

/** After "warning" the customer has been told why. Undefined: another operation was running, and nothing was sent. */
export type AddressOutcome = 'success' | 'warning' | undefined;

const { getState: store } = useAddressStore;

/** Asks, and hands back what is then to be written into the store; nothing when it failed. */
type Operation = (isAskerStillHere: () => boolean) => Promise<(() => void) | undefined>;

async function runAlone(operation: Operation): Promise<AddressOutcome> {
  if (store().isAddressLoading) return undefined;
  const isAskerStillHere = watchCustomer();
  store().setIsAddressLoading(true);
  try {
    const takeIn = await operation(isAskerStillHere);
    if (!takeIn || !isAskerStillHere()) return 'warning';
    takeIn();
    return 'success';
  } finally {
    // By now the flag may be that of the next customer's operation.
    if (isAskerStillHere()) store().setIsAddressLoading(false);
  }
}

type Request = ReturnType<typeof getAddressesApi>;

async function read<T>(request: Request, shape: Shape<T>): Promise<T | undefined> {
  const { isError, data } = await request;
  return isError ? undefined : shape(data);
}

async function askForList(request: Request) {
  const answer = await read(request, addressListResponse);
  return answer && (() => store().updateAddresses(answer));
}

const areStatesKnown = () => Boolean(store().statesOfIndia?.availableRegions);

async function askForStates() {
  const answer = await read(getStatesApi(), statesResponse);
  return answer && (() => store().updateStates(answer));
}

export async function getStates(): Promise<void> {
  if (!areStatesKnown()) await runAlone(askForStates);
}

/** Brings the states along when they aren't known. */
export async function getAddresses(): Promise<void> {
  await runAlone(async () => {
    const goKwikAddressesEnabled = Boolean(useAppConfigStore.getState().appConfig?.goKwikAddressesConfig?.isEnabled);
    const [takeStates, takeList] = await Promise.all([
      areStatesKnown() ? undefined : askForStates(),
      askForList(getAddressesApi({ goKwikAddressesEnabled })),
    ]);
    return () => {
      takeStates?.();
      takeList?.();
    };
  });
}

const pincodeAnswer = openRecord({ regionData });

/** May run beside any other operation. */
export const getPincodeDetails = (pincode: string): Promise<Shaped<typeof pincodeAnswer> | undefined> =>
  read(getPincodeDetailsApi(pincode), pincodeAnswer);

/** A failed lookup leaves the region empty: whether the address will do is for the back end to say. */
async function lookUpRegion(pincode = ''): Promise<Pick<AddressRecord, 'regionId' | 'regionCode'>> {
  const answer = anyRecord((await getPincodeDetailsApi(pincode)).data);
  const region = regionData(answer?.regionData);
  return answer ? { regionId: region?.region_id ?? '', regionCode: region?.region_code ?? '' } : {};
}

function save(address: AddressRecord, isRegionKnown: boolean, send: (body: object) => Request) {
  return runAlone(async (isAskerStillHere) => {
    const region = isRegionKnown ? {} : await lookUpRegion(address.pincode);
    // It would go out with the next customer's login, into their book.
    if (!isAskerStillHere()) return undefined;
    return askForList(send({ ...address, ...region, countryId: address.countryId || 'IN' }));
  });
}

export const createAddress = (address: AddressRecord): Promise<AddressOutcome> =>
  save({ regionId: '', ...address }, Boolean(address.regionId && address.regionCode), createAddressApi);

export function updateAddress(address: AddressRecord): Promise<AddressOutcome> {
  const { regionId = '', regionCode = '' } = address;
  return save(address, Boolean(regionId && regionCode && (regionId + regionCode).trim()), updateAddressApi);
}

export const deleteAddress = (addressId: string | number): Promise<AddressOutcome> =>
  runAlone(() => askForList(deleteAddressApi(addressId)));

/** Parcels go there from now on. */
export async function setDefaultAddress(addressId: string): Promise<void> {
  await runAlone(async () => {
    const answer = await read(setDefaultAddressApi(addressId), defaultAddressResponse);
    return answer && (() => store().updateSelectedAddressId(answer.defaultAddressId));
  });
}
