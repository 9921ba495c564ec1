import { create } from 'zustand';

import { type ConsultationData, ConsultationStatus } from '../consultationRecord';

interface IConsultationStore {
  /** Outlives its screen: it may still be that of the consultation before. */
  consultationData: ConsultationData;
  /** Counts the statuses that the app has set by itself. An answer asked for before the last of them is stale. */
  localChanges: number;
  /** The other fields stay. */
  setConsultationData: (changes: Partial<ConsultationData>) => void;
  setConsultationStatus: (status: ConsultationStatus) => void;
  replaceConsultationData: (record: ConsultationData) => void;
  resetConsultationData: () => void;
}

const NO_CONSULTATION: ConsultationData = { status: ConsultationStatus.SETTING_UP };

export const useConsultationStore = create<IConsultationStore>((set, get) => ({
  consultationData: NO_CONSULTATION,
  localChanges: 0,
  setConsultationData: (changes) => set({ consultationData: { ...get().consultationData, ...changes } }),
  setConsultationStatus: (status) =>
    set(({ consultationData, localChanges }) => ({
      consultationData: { ...consultationData, status },
      localChanges: localChanges + 1,
    })),
  replaceConsultationData: (consultationData) => set({ consultationData }),
  resetConsultationData: () => set({ consultationData: NO_CONSULTATION }),
}));
