import { isEmptyObject } from 'es-toolkit';
import { useMemo, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { useAppConfig } from '@/config/appConfig';
import { getCurrentBrand } from '@/config/brand/currentBrand';
import { useUserPreferenceStore } from '@/core/userPreferences';

import { getBrandTheme } from '../brandTheme';
import { generateTheme, type IThemeOverride } from '../generateTheme';
import { LUMOThemeProvider } from '../LUMOThemeContext';
import { getDLSCategoryColors } from './categoryColors';

/** Devanagari reaches above and below the line. */
const LANGUAGE_LINE_HEIGHT: Partial<Record<string, Partial<Record<string, number>>>> = {
  ZV: { en: 1.2, hi: 1.5 },
  RV: { en: 1.2, hi: 1.5 },
  YL: { en: 1.5, hi: 1.8 },
};

export const getThemeOverride = (brand = 'ZV', language = 'en'): IThemeOverride => ({
  lineHeightMultiplier: LANGUAGE_LINE_HEIGHT[brand]?.[language],
});

/** Gives every screen the brand's theme, made for the window, the customer's language and the configured colours. */
export function ThemeSetter({ children }: { children?: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const language = useUserPreferenceStore((state) => state.userPreference.tllang) || 'en';
  const categoryColors = useAppConfig()?.dlsColors?.categoryColors;

  // Every style sheet of the app is made anew when this record changes.
  const theme = useMemo(() => {
    const brand = getCurrentBrand();
    const built = generateTheme({
      theme: getBrandTheme(brand).LIGHT_THEME,
      windowWidth: width,
      windowHeight: height,
      overrides: getThemeOverride(brand, language),
    });
    if (!categoryColors || isEmptyObject(categoryColors)) return built;
    const CATEGORY = getDLSCategoryColors(categoryColors).lightCategoryThemeFn;
    return { ...built, DLS: { ...built.DLS, COLOR: { ...built.DLS.COLOR, CATEGORY } } };
  }, [width, height, language, categoryColors]);

  return <LUMOThemeProvider theme={theme}>{children}</LUMOThemeProvider>;
}
