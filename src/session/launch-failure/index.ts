export { AppLaunchErrorScreen } from './AppLaunchErrorScreen';
export { endsScreen, failureReasonOf } from './failureReasonOf';
export { tellFailedRefresh } from './tellFailedRefresh';
