import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '../../../hooks';
import type { ITheme } from '../../../theme';
import { BREAKPOINTS_VALUES } from './breakpoints';

export interface IResponsiveContainerProps {
  /** Space at the sides on phones. Larger windows have a fixed one. */
  margin?: number | null;
  children?: ReactNode;
}

/** What keeps a grid or a slider away from the sides of the window. */
export function sideMargin({ DLS: { STATIC_SIZE }, DIMENSION }: ITheme, margin?: number | null): number {
  const { width } = DIMENSION.window;
  if (width >= BREAKPOINTS_VALUES['2xl']) return STATIC_SIZE[7];
  if (width >= BREAKPOINTS_VALUES.lg) return STATIC_SIZE[4];
  return margin ?? STATIC_SIZE[2];
}

export const generateContainerStyle = (theme: ITheme, margin?: number | null) =>
  StyleSheet.create({
    container: { flexDirection: 'row', flexGrow: 1, marginHorizontal: sideMargin(theme, margin) },
  });

export function ResponsiveContainer({ margin, children }: IResponsiveContainerProps) {
  return <View style={useThemedStyleSheet(generateContainerStyle, margin).container}>{children}</View>;
}
