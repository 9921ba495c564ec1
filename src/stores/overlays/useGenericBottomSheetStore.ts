import { create } from 'zustand';

interface IGenericBottomSheet {
  isEnable: boolean;
  /** `type` picks the sheet's content, which reads the rest. */
  data: ({ type?: unknown } & Readonly<Record<string, unknown>>) | null;
}

interface IGenericBottomSheetStore {
  /** Null when nothing was ever opened. */
  bottomSheetData: IGenericBottomSheet | null;
  setBottomSheetEnable: (bottomSheetData: IGenericBottomSheet) => void;
}

/** The one sheet that any feature, answer or web page can open by naming its type. */
export const useGenericBottomSheetStore = create<IGenericBottomSheetStore>((set) => ({
  bottomSheetData: null,
  setBottomSheetEnable: (bottomSheetData) => set({ bottomSheetData }),
}));
