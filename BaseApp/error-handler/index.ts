export { ErrorHandler } from './ErrorHandler';
export { handleNavigationError, startExceptionHandlers } from './reports';
