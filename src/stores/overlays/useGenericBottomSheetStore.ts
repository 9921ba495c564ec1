import { create } from 'zustand';

interface IGenericBottomSheet {
  isEnable: boolean;
  /** `type` picks the sheet's content, which reads the rest. */
  data: ({ type?: unknown } & Readonly<Record<string, unknown>>) | null;
}

interface IGenericBottomSheetStore {
  /** Null when nothing was ever opened. */
  bottomSheetData: IGenericBottomSheet | null;
  /** Another number for every record, so that nothing of one opening reaches the next. */
  opening: number;
  setBottomSheetEnable: (bottomSheetData: IGenericBottomSheet) => void;
}

// Counts on when the store is emptied for the next customer.
let openings = 0;

/** The one sheet that any feature, answer or web page can open by naming its type. */
export const useGenericBottomSheetStore = create<IGenericBottomSheetStore>((set) => ({
  bottomSheetData: null,
  opening: 0,
  setBottomSheetEnable: (bottomSheetData) => set({ bottomSheetData, opening: ++openings }),
}));
