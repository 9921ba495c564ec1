export { AppLaunchErrorScreen } from './AppLaunchErrorScreen';
