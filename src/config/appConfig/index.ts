export { defaultAppConfig } from './defaultAppConfig';
export type {
  IAppConfig,
  IAuthScreen,
  IAuthTexts,
  IBottomTab,
  IBottomTabConfig,
  IScreenConfig,
  IScreenHeader,
} from './IAppConfig';
export { useAppConfig, useAppConfigStore } from './useAppConfigStore';
