import { Component, type ReactNode } from 'react';
import { View } from 'react-native';

import { logError } from '@/core/errors/logError';

interface Props {
  children?: ReactNode;
  /** Names the widget in the error log. */
  widgetIdentifier?: string;
}

export function errorBoundaryErrorHandler(error: unknown, identifier?: string): void {
  logError(error, {
    context: 'Error Handler',
    location: 'ErrorHandler errorBoundaryErrorHandler',
    identifier,
  });
}

/** One bad record hides one widget, never the page. */
export class WidgetErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    errorBoundaryErrorHandler(error, this.props.widgetIdentifier);
  }

  override render() {
    return this.state.hasFailed ? <View /> : this.props.children;
  }
}
