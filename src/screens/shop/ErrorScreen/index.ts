export { ErrorScreen, TRY_AGAIN } from './ErrorScreen';
export { errorView, type IErrorView } from './shape';
