import { create } from 'zustand';

interface IFocusNudgeStore {
  /** Name of the flow that leads from element to element of a page. */
  showFocusNudge: string | null;
  setShowFocusNudge: (flowName: string | null) => void;
}

export const useFocusNudgeStore = create<IFocusNudgeStore>((set) => ({
  showFocusNudge: null,
  setShowFocusNudge: (showFocusNudge) => set({ showFocusNudge }),
}));
