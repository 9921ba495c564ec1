import { create } from 'zustand';

interface IBottomSheetModalNudgeStore {
  /** The sheet as the back end describes it; null when none is open. */
  bottomSheetNudgeData: Readonly<Record<string, unknown>> | null;
  setBottomSheetNudgeData: (bottomSheetNudgeData: Readonly<Record<string, unknown>>) => void;
  resetBottomSheetNudge: () => void;
}

export const useBottomSheetModalNudgeStore = create<IBottomSheetModalNudgeStore>((set) => ({
  bottomSheetNudgeData: null,
  setBottomSheetNudgeData: (bottomSheetNudgeData) => set({ bottomSheetNudgeData }),
  resetBottomSheetNudge: () => set({ bottomSheetNudgeData: null }),
}));
