import AsyncStorage from '@react-native-async-storage/async-storage';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

import { list, record, text } from '@/core/shape';

interface ITreatmentContentStore {
  /** In the order in which they were first opened. */
  watchedVideoIds: readonly string[];
  /** The ids of the products whose videos are shown. */
  openProductAccordions: readonly string[];
  _hasHydrated: boolean;
  addWatchedVideoId: (id: string) => void;
  toggleProductAccordion: (id: string) => void;
  setHasHydrated: (hasHydrated: boolean) => void;
}

const UNTOUCHED = { watchedVideoIds: [], openProductAccordions: [] };
const storedLists = record({ watchedVideoIds: list(text), openProductAccordions: list(text) });

export const useTreatmentContentStore = create<ITreatmentContentStore>()(
  persist(
    (set) => ({
      ...UNTOUCHED,
      _hasHydrated: false,
      addWatchedVideoId: (id) => set(({ watchedVideoIds }) => ({ watchedVideoIds: [...watchedVideoIds, id] })),
      toggleProductAccordion: (id) =>
        set(({ openProductAccordions: open }) => ({
          openProductAccordions: open.includes(id) ? open.filter((other) => other !== id) : [...open, id],
        })),
      setHasHydrated: (_hasHydrated) => set({ _hasHydrated }),
    }),
    {
      name: 'treatment_content_store',
      storage: createJSONStorage(() => AsyncStorage),
      merge: (stored, current) => ({ ...current, ...storedLists(stored) }),
      onRehydrateStorage: () => (restored) => restored?.setHasHydrated(true),
    },
  ),
);

export async function forgetTreatmentContent(): Promise<void> {
  // This may be the store's first use, and what it is still reading would bring the lists back.
  if (!useTreatmentContentStore.persist.hasHydrated()) await useTreatmentContentStore.persist.rehydrate();
  useTreatmentContentStore.setState(UNTOUCHED);
}
