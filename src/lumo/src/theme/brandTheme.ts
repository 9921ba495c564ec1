import { DARK_THEME as RV_DARK_THEME, LIGHT_THEME as RV_LIGHT_THEME } from './brands/ravelle';
import { DARK_THEME as YL_DARK_THEME, LIGHT_THEME as YL_LIGHT_THEME } from './brands/yulani';
import { DARK_THEME as ZV_DARK_THEME, LIGHT_THEME as ZV_LIGHT_THEME } from './brands/zorvan';
import type { ITheme } from './types';

/** The two themes of a brand; an unknown brand code takes Zorvan's. */
export function getBrandTheme(brand: string): { LIGHT_THEME: ITheme; DARK_THEME: ITheme } {
  switch (brand) {
    case 'RV':
      return { LIGHT_THEME: RV_LIGHT_THEME, DARK_THEME: RV_DARK_THEME };
    case 'YL':
      return { LIGHT_THEME: YL_LIGHT_THEME, DARK_THEME: YL_DARK_THEME };
    default:
      return { LIGHT_THEME: ZV_LIGHT_THEME, DARK_THEME: ZV_DARK_THEME };
  }
}
