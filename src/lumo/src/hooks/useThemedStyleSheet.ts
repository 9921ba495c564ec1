import { isEqualWith, isPlainObject } from 'es-toolkit';
import { isValidElement, useRef } from 'react';

import { type ITheme, useTheme } from '../theme';

/** An element, or a thing with a life of its own such as an animated value. */
const isUnique = (value: unknown) => isValidElement(value) || !(isPlainObject(value) || Array.isArray(value));

/** Views hand in a new parameter record at each render; only its plain data is searched. */
const sameParams = (a: unknown, b: unknown) =>
  isEqualWith(a, b, (x, y) => (isUnique(x) || isUnique(y) ? Object.is(x, y) : undefined));

interface Held {
  theme: ITheme;
  generateStyles: unknown;
  params: unknown;
  styles: unknown;
}

/** What each factory made last: the rows of a list mostly ask for the same. */
const lastMade = new WeakMap<object, Held>();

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
  const fits = (made: Held | null | undefined) =>
    made?.theme === theme && made.generateStyles === generateStyles && sameParams(made.params, params);
  held.current = [held.current, lastMade.get(generateStyles)].find(fits) ?? null;
  if (!held.current) {
    held.current = { theme, generateStyles, params, styles: generateStyles(theme, params) };
    lastMade.set(generateStyles, held.current);
  }
  return held.current.styles;
}
