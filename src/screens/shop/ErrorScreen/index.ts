export { ErrorScreen, type IErrorScreenProps, TRY_AGAIN } from './ErrorScreen';
export { errorView, type IErrorView } from './shape';
