import { isEqualWith } from 'es-toolkit';
import { isValidElement, useRef } from 'react';

import { type ITheme, useTheme } from '../theme';

/** Views hand in a new parameter record at each render; elements in it are compared by identity, never searched. */
const sameParams = (a: unknown, b: unknown) =>
  isEqualWith(a, b, (x, y) => (isValidElement(x) || isValidElement(y) ? x === y : undefined));

interface Held {
  theme: ITheme;
  generateStyles: unknown;
  params: unknown;
  styles: unknown;
}

/** The styles that `generateStyles` makes of the theme in force; the same record while theme, factory and parameter values are. */
export function useThemedStyleSheet<Styles>(generateStyles: (theme: ITheme) => Styles): Styles;
export function useThemedStyleSheet<Styles, Params>(
  generateStyles: (theme: ITheme, params: Params) => Styles,
  params: Params,
): Styles;
export function useThemedStyleSheet(generateStyles: (theme: ITheme, params?: unknown) => unknown, params?: unknown) {
  'use no memo';
  // oxlint-disable react/refs -- a cache only: equal input gives equal styles, whichever render wrote them
  const theme = useTheme();
  const held = useRef<Held | null>(null);
  const { current } = held;
  if (current?.theme === theme && current.generateStyles === generateStyles && sameParams(current.params, params)) {
    return current.styles;
  }
  const styles = generateStyles(theme, params);
  held.current = { theme, generateStyles, params, styles };
  return styles;
}
