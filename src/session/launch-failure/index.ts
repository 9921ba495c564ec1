export { AppLaunchErrorScreen } from './AppLaunchErrorScreen';
export { failureReasonOf } from './failureReasonOf';
