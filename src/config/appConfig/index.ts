export { defaultAppConfig } from './defaultAppConfig';
export type { IAppConfig, IBottomTab, IBottomTabConfig, IScreenConfig, IScreenHeader } from './IAppConfig';
export { useAppConfig, useAppConfigStore } from './useAppConfigStore';
