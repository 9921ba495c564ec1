import { createContext, use, type ReactNode } from 'react';

import { LIGHT_THEME as ZV_LIGHT_THEME } from './brands/zorvan';
import type { ITheme } from './types';

/** The launch screens stand above every provider and take this default. */
export const LUMOThemeContext = createContext<ITheme>(ZV_LIGHT_THEME);

export function LUMOThemeProvider({ theme = ZV_LIGHT_THEME, children }: { theme?: ITheme; children?: ReactNode }) {
  return <LUMOThemeContext value={theme}>{children}</LUMOThemeContext>;
}

export function useTheme(): ITheme {
  const theme = use(LUMOThemeContext);
  if (!theme) throw new Error('useTheme must be used within a LUMOThemeProvider');
  return theme;
}
