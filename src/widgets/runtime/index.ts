export { pickActions, pickContext } from './pick';
export { ScreenContext, ScreenProvider, useScreenContext } from './ScreenContext';
export { errorBoundaryErrorHandler, WidgetErrorBoundary } from './WidgetErrorBoundary';
