import { noop } from 'es-toolkit';
import type { StateCreator, StoreApi } from 'zustand';
import type { PersistStorage } from 'zustand/middleware';

interface IStore extends StoreApi<unknown> {
  persist?: {
    getOptions: () => { storage?: PersistStorage<unknown> };
    setOptions: (options: { storage?: PersistStorage<unknown> }) => void;
    rehydrate: () => unknown;
  };
}

const actual = jest.requireActual<typeof import('zustand')>('zustand');
const stores = new Set<IStore>();

function createAndNote(creator: StateCreator<unknown>) {
  const store = actual.create(creator);
  stores.add(store);
  return store;
}

/** The library as every test gets it: it also notes each store, so that none can be forgotten below. */
export const zustand = {
  ...actual,
  create: (creator?: StateCreator<unknown>) => (creator ? createAndNote(creator) : createAndNote),
};

const NOWHERE: PersistStorage<unknown> = { getItem: () => null, setItem: noop, removeItem: noop };

/** Every store as a new run of the app finds it: empty, but for what it has written to the phone's storage. */
export async function startStoresAnew(): Promise<void> {
  for (const { setState, getInitialState, persist } of stores) {
    const storage = persist?.getOptions().storage;
    persist?.setOptions({ storage: NOWHERE });
    setState(getInitialState(), true);
    persist?.setOptions({ storage });
    await persist?.rehydrate();
  }
}
