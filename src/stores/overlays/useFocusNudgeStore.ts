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
  /** For a widget that has gone. */
  removeElements: (flowName: string, elements: readonly IFocusElement[]) => void;
  resetFlow: (flowName: string) => void;
  setShowFocusNudge: (flowName: string | null) => void;
}

const NONE: readonly IFocusElement[] = [];

export const elementsOfFlow = ({ elementsToBeFocused }: IFocusNudgeStore, flowName: string | null) =>
  flowName && Object.hasOwn(elementsToBeFocused, flowName) ? elementsToBeFocused[flowName]! : NONE;

export const useFocusNudgeStore = create<IFocusNudgeStore>((set, get) => {
  const setFlow = (flowName: string, elements: readonly IFocusElement[]) =>
    set({ elementsToBeFocused: { ...get().elementsToBeFocused, [flowName]: elements } });
  return {
    elementsToBeFocused: {},
    showFocusNudge: null,
    setElementsToBeFocused: (flowName, element) => setFlow(flowName, [...elementsOfFlow(get(), flowName), element]),
    removeElements(flowName, elements) {
      const all = elementsOfFlow(get(), flowName);
      const others = all.filter((element) => !elements.includes(element));
      if (others.length < all.length) setFlow(flowName, others);
    },
    resetFlow: (flowName) => setFlow(flowName, NONE),
    setShowFocusNudge: (showFocusNudge) => set({ showFocusNudge }),
  };
});
