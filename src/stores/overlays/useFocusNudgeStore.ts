import type { RefObject } from 'react';
import type { FlatList } from 'react-native';
import { create } from 'zustand';

/** A widget that a flow can lead to. */
export interface IFocusElement {
  /** Scrolls to the element; it may hold nothing. */
  elementRef: RefObject<FlatList | null>;
  type: 'list' | 'node';
  /** Moves on by itself. */
  autoPlay: boolean;
  itemData: { index: number; height: number; width: number };
}

interface IFocusNudgeStore {
  /** By the name of their flow, in the order of their reports. */
  elementsToBeFocused: Readonly<Record<string, readonly IFocusElement[]>>;
  /** Name of the flow that leads from element to element of a page. */
  showFocusNudge: string | null;
  setElementsToBeFocused: (flowName: string, element: IFocusElement) => void;
  setShowFocusNudge: (flowName: string | null) => void;
}

export const useFocusNudgeStore = create<IFocusNudgeStore>((set) => ({
  elementsToBeFocused: {},
  showFocusNudge: null,
  setElementsToBeFocused: (flowName, element) =>
    set(({ elementsToBeFocused: all }) => ({
      elementsToBeFocused: { ...all, [flowName]: [...(all[flowName] ?? []), element] },
    })),
  setShowFocusNudge: (showFocusNudge) => set({ showFocusNudge }),
}));
