import { useEffect, useState } from 'react';

import { getCurrentBrand } from '@/config/brand/currentBrand';
import { getBrandTheme, loadBrandFonts, LUMOThemeProvider } from '@/lumo/src/theme';

import { Gallery } from './gallery';

export function BaseApp() {
  const brand = getCurrentBrand();
  const [areFontsLoaded, setAreFontsLoaded] = useState(false);
  useEffect(() => {
    void loadBrandFonts(brand).finally(() => setAreFontsLoaded(true));
  }, [brand]);

  if (!areFontsLoaded) return null;
  return (
    <LUMOThemeProvider theme={getBrandTheme(brand).LIGHT_THEME}>
      <Gallery />
    </LUMOThemeProvider>
  );
}
