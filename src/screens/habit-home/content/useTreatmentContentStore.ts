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
      // What was still being read when the customer left stays out.
      merge: (stored, current) => (current._hasHydrated ? current : { ...current, ...storedLists(stored) }),
      onRehydrateStorage: () => (restored) => restored?.setHasHydrated(true),
    },
  ),
);

/** Waits for nothing: now and then a phone's old store never answers, and another customer's login would never end. */
export function forgetTreatmentContent(): void {
  useTreatmentContentStore.setState({ ...UNTOUCHED, _hasHydrated: true });
}
