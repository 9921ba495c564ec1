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
  /** The link that opened the app, null for its icon; undefined until the phone has told this run. */
  launchLink: string | null | undefined;
  /** A first screen has been chosen by it. The phone goes on telling it, but it leads nowhere any more. */
  isLaunchLinkUsed: boolean;
  /** At each mount of the root: Android mounts it over the old stores when it recreates the activity. */
  beginLaunch: () => void;
  setResolvedDeepLinkParams: (target: INavigationTarget) => void;
  setShowRootAppShell: (isShown: boolean) => void;
}

const BEFORE_LAUNCH = { showRootAppShell: true, resolvedDeepLinkParams: null, isAppDeepLinkResolved: false };

export const useAppLaunchStore = create<IAppLaunchStore>((set) => ({
  ...BEFORE_LAUNCH,
  launchLink: undefined,
  isLaunchLinkUsed: false,
  beginLaunch: () => set(BEFORE_LAUNCH),
  setResolvedDeepLinkParams: (resolvedDeepLinkParams) => set({ resolvedDeepLinkParams, isAppDeepLinkResolved: true }),
  setShowRootAppShell: (showRootAppShell) => set({ showRootAppShell }),
}));
