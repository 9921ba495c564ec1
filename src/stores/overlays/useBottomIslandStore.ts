import { create } from 'zustand';

interface IBottomIslandStore {
  /** The islands as the back end sent them last. */
  bottomIslandState: { bottomIslands?: readonly Readonly<Record<string, unknown>>[] };
  /** By their ids: those that the customer has closed, and with `false` those that have come back since. */
  dismissedNudgeIds: Readonly<Record<string, boolean>>;
  /** Screens leave room for an island that is shown. */
  isCurrentScreenHaveBottomIsland: boolean;
  setBottomIslandState: (bottomIslandState: IBottomIslandStore['bottomIslandState']) => void;
  setDismissedNudgeIds: (id: string) => void;
  resetSpecificDismissedNudgeId: (id: string) => void;
  setIsCurrentScreenHaveBottomIsland: (isCurrentScreenHaveBottomIsland: boolean) => void;
}

/** What floats above the bottom tabs. */
export const useBottomIslandStore = create<IBottomIslandStore>((set) => {
  const dismiss = (id: string, isDismissed: boolean) =>
    set(({ dismissedNudgeIds }) => ({ dismissedNudgeIds: { ...dismissedNudgeIds, [id]: isDismissed } }));
  return {
    bottomIslandState: {},
    dismissedNudgeIds: {},
    isCurrentScreenHaveBottomIsland: false,
    setBottomIslandState: (bottomIslandState) => set({ bottomIslandState }),
    setDismissedNudgeIds: (id) => dismiss(id, true),
    resetSpecificDismissedNudgeId: (id) => dismiss(id, false),
    setIsCurrentScreenHaveBottomIsland: (isCurrentScreenHaveBottomIsland) => set({ isCurrentScreenHaveBottomIsland }),
  };
});
