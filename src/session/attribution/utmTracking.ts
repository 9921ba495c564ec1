import { ProtectedStorageAsync } from '@/core/storage/ProtectedStorageAsync';
import { readStoredRecord } from '@/core/storage/readStoredRecord';

const HALF_AN_HOUR = 30 * 60 * 1000;
const previous = (name: string) => `last_${name}`;

async function read(name: string): Promise<string | undefined> {
  const { value, expiryTime } = await readStoredRecord(name);
  return typeof value === 'string' && Date.now() < Number(expiryTime) ? value : undefined;
}

function store(name: string, value: string, lifetime: number): void {
  void ProtectedStorageAsync.setItem(name, JSON.stringify({ value, expiryTime: Date.now() + lifetime }));
}

/** Keeps a parameter of the campaign that brought the customer, such as "utm_source", and the one before it. */
async function handleUtmParam(name: string, value: string, lifetime = HALF_AN_HOUR): Promise<void> {
  if (!name || !value) return;
  const current = await read(name);
  if (current && current !== value) store(previous(name), current, HALF_AN_HOUR);
  store(name, value, lifetime);
}

/** Without a value when there is none or it has lapsed. */
async function getUtmPram(name: string): Promise<{ value?: string; lastValue?: string }> {
  const [lastValue, value] = await Promise.all([read(previous(name)), read(name)]);
  return { value, lastValue };
}

/** What a login tells the back end of the campaign that led to it. */
export const LOGIN_PARAMS = ['utm_source', 'utm_medium', 'utm_campaign', 'click_id'] as const;

/** Called with the parameters of every link that opens something in the app, decoded: a login’s request encodes them. */
export async function keepCampaign(params: Readonly<Record<string, unknown>>): Promise<void> {
  for (const name of LOGIN_PARAMS) {
    const value = params[name];
    if (typeof value === 'string') await handleUtmParam(name, value);
  }
}

export const utmTracking = { handleUtmParam, getUtmPram };
export const useUTMTracking = (): typeof utmTracking => utmTracking;
