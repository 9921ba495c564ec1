export { defaultAppConfig } from './defaultAppConfig';
export type { IAppConfig, IAuthScreen, IAuthTexts, IBottomTab, IBottomTabConfig, IScreenConfig } from './IAppConfig';
export { useAppConfig, useAppConfigStore } from './useAppConfigStore';
