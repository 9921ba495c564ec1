import { Component, type ReactNode } from 'react';

import { ErrorFallback } from './ErrorFallback';
import { errorBoundaryErrorHandler } from './reports';

interface IErrorHandlerState {
  /** In a record, since anything can be thrown. */
  caught?: { error: unknown };
}

/** Shows a way back when a view below it fails to draw. */
export class ErrorHandler extends Component<{ children?: ReactNode }, IErrorHandlerState> {
  override state: IErrorHandlerState = {};

  static getDerivedStateFromError = (error: unknown): IErrorHandlerState => ({ caught: { error } });

  override componentDidCatch = errorBoundaryErrorHandler;

  override render() {
    const { caught } = this.state;
    if (!caught) return this.props.children;
    return <ErrorFallback error={caught.error} resetErrorBoundary={() => this.setState({ caught: undefined })} />;
  }
}
