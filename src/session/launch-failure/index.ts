export { AppLaunchErrorScreen } from './AppLaunchErrorScreen';
export { endsScreen, failureReasonOf } from './failureReasonOf';
export { OutdatedNote } from './OutdatedNote';
export { tellFailedRefresh } from './tellFailedRefresh';
