import { create } from 'zustand';

/** Where to go: a route, a route inside it, and the parameters as further fields. */
export interface INavigationTarget {
  screen: string;
  nestedScreen?: string;
  /** No link led here. */
  blankNav?: boolean;
  /** The link service gave it. */
  initialBranchLink?: boolean;
  readonly [parameter: string]: unknown;
}

interface IAppLaunchStore {
  /** While true the launch shell covers the app. */
  showRootAppShell: boolean;
  /** What the link that opened the app leads to; null until that is known. */
  resolvedDeepLinkParams: INavigationTarget | null;
  isAppDeepLinkResolved: boolean;
  setResolvedDeepLinkParams: (target: INavigationTarget) => void;
  setShowRootAppShell: (isShown: boolean) => void;
}

export const useAppLaunchStore = create<IAppLaunchStore>((set) => ({
  showRootAppShell: true,
  resolvedDeepLinkParams: null,
  isAppDeepLinkResolved: false,
  setResolvedDeepLinkParams: (resolvedDeepLinkParams) => set({ resolvedDeepLinkParams, isAppDeepLinkResolved: true }),
  setShowRootAppShell: (showRootAppShell) => set({ showRootAppShell }),
}));
