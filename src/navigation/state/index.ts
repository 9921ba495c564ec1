export { type INavigationTarget, useAppLaunchStore } from './useAppLaunchStore';
export { useCurrentScreen } from './useCurrentScreen';
export { useTabBarHeightStore } from './useTabBarHeightStore';
