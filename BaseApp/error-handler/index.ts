export { ErrorFallback } from './ErrorFallback';
export { ErrorHandler } from './ErrorHandler';
export {
  errorBoundaryErrorHandler,
  handleNavigationError,
  onRefreshButtonClicked,
  startExceptionHandlers,
} from './reports';
