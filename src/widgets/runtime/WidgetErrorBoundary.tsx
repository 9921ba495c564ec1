import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { shallow } from 'zustand/shallow';

import { logError } from '@/core/errors/logError';

interface Props {
  children?: ReactNode;
  /** Names the widget in the error log. */
  widgetIdentifier?: string;
  /** What the widget is drawn from. When one of these changes, a widget that failed is tried again. */
  drawnFrom?: readonly unknown[];
  /** Takes the place of a widget that has failed. */
  fallback?: ReactNode;
}

interface State {
  hasFailed: boolean;
}

export function errorBoundaryErrorHandler(error: unknown, identifier?: string): void {
  logError(error, {
    context: 'Error Handler',
    location: 'ErrorHandler errorBoundaryErrorHandler',
    identifier,
  });
}

/** One bad record hides one widget, never the page. */
export class WidgetErrorBoundary extends Component<Props, State> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    errorBoundaryErrorHandler(error, this.props.widgetIdentifier);
  }

  override componentDidUpdate({ drawnFrom }: Props, { hasFailed }: State) {
    // oxlint-disable-next-line react/no-did-update-set-state -- only after a failure; a new key would reset healthy widgets too
    if (hasFailed && !shallow(drawnFrom, this.props.drawnFrom)) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? (this.props.fallback ?? <View />) : this.props.children;
  }
}
