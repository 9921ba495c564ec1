export { AppLaunchErrorScreen, type IAppLaunchErrorScreenProps } from './AppLaunchErrorScreen';
