import { create } from 'zustand';

import { type ConsultationData, ConsultationStatus } from '../consultationRecord';

interface IConsultationStore {
  /** Outlives its screen: it may still be that of the consultation before. */
  consultationData: ConsultationData;
  /** The other fields stay. */
  setConsultationData: (changes: Partial<ConsultationData>) => void;
  setConsultationStatus: (status: ConsultationStatus) => void;
  resetConsultationData: () => void;
}

const NO_CONSULTATION: ConsultationData = { status: ConsultationStatus.SETTING_UP };

export const useConsultationStore = create<IConsultationStore>((set, get) => ({
  consultationData: NO_CONSULTATION,
  setConsultationData: (changes) => set({ consultationData: { ...get().consultationData, ...changes } }),
  setConsultationStatus: (status) => get().setConsultationData({ status }),
  resetConsultationData: () => set({ consultationData: NO_CONSULTATION }),
}));
