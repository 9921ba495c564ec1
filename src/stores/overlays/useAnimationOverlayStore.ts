import { noop } from 'es-toolkit';
import { create } from 'zustand';

interface IAnimationOverlayStore {
  /** The animation as the back end describes it; null when none plays. */
  animationData: Readonly<Record<string, unknown>> | null;
  /** Called once when the animation is over. */
  onCompleteCallback: () => void;
  setAnimationData: (animationData: Readonly<Record<string, unknown>>, onCompleteCallback?: () => void) => void;
  resetAnimationData: () => void;
}

/** The animation that plays over the whole screen. */
export const useAnimationOverlayStore = create<IAnimationOverlayStore>((set) => ({
  animationData: null,
  onCompleteCallback: noop,
  setAnimationData: (animationData, onCompleteCallback = noop) => set({ animationData, onCompleteCallback }),
  resetAnimationData: () => set({ animationData: null, onCompleteCallback: noop }),
}));
