import { renderHook } from '@testing-library/react-native';
import { omit } from 'es-toolkit';

import {
  getBrandTheme,
  type ITheme,
  LUMOThemeProvider,
  RV_LIGHT_THEME,
  sizeStep,
  useTheme,
  YL_DARK_THEME,
  YL_LIGHT_THEME,
  ZV_DARK_THEME,
  ZV_LIGHT_THEME,
} from '.';
import { generateTheme } from './generateTheme';

const style = (theme: ITheme, name: keyof ITheme['DLS']['TYPOGRAPHY']['VARIANTS']) =>
  theme.DLS.TYPOGRAPHY.VARIANTS[name];

test('text styles differ by brand as designed', () => {
  expect(style(ZV_LIGHT_THEME, 'tag-regular')).toEqual({
    fontFamily: 'Figtree-Regular',
    baseSize: 12,
    fontSize: 12,
    lineHeight: 12 * 1.2,
    textInputLineHeight: 12 * 1.2,
  });
  expect(style(RV_LIGHT_THEME, 'x-small')).toMatchObject({ lineHeight: 12, textInputLineHeight: 12.5 });
  expect(style(YL_LIGHT_THEME, 'x-small')).toMatchObject({ lineHeight: 15, textInputLineHeight: 14 });
  expect(style(YL_LIGHT_THEME, 'heading-xl-bold')).toMatchObject({ fontFamily: 'Poppins-SemiBold', fontSize: 36 });
});

test.each([
  [ZV_LIGHT_THEME, 'sleep', 400, '#9B91D9'],
  [RV_LIGHT_THEME, 'pcos', 500, '#CB5C5F'],
  [YL_LIGHT_THEME, 'oral-care', 100, '#FEE1E0'],
  // unknown names take the brand's first category
  [YL_LIGHT_THEME, 'hair', 500, '#2F815C'],
  [ZV_LIGHT_THEME, 'Skin', 500, '#4A90DA'],
  [ZV_LIGHT_THEME, 'constructor', 500, '#4A90DA'],
  [ZV_LIGHT_THEME, '', 500, '#4A90DA'],
  [ZV_LIGHT_THEME, undefined, 500, '#4A90DA'],
] as const)('category colour %#', (theme, category, shade, colour) => {
  expect(theme.DLS.COLOR.CATEGORY(category)[shade]).toBe(colour);
});

test('a view that changes its category colours changes nobody else’s', () => {
  ZV_LIGHT_THEME.DLS.COLOR.CATEGORY('hair')[500] = 'red';
  expect(ZV_LIGHT_THEME.DLS.COLOR.CATEGORY('hair')[500]).toBe('#4A90DA');
});

test('brands share their sizes, and modes differ in colour only', () => {
  expect(ZV_LIGHT_THEME.DLS.SIZE).toBe(YL_DARK_THEME.DLS.SIZE);
  expect(omit(ZV_DARK_THEME.DLS, ['COLOR'])).toEqual(omit(ZV_LIGHT_THEME.DLS, ['COLOR']));
  expect([0, 0.12, 0.25, 3.5, 67].map((step) => sizeStep(ZV_LIGHT_THEME, step, 1))).toEqual([0, 1, 2, 28, 536]);
});

test('size steps from the server', () => {
  expect(['0.5', 2, 'wide', null, 68, 'toString'].map((key) => sizeStep(ZV_LIGHT_THEME, key, 1))).toEqual([
    4, 16, 8, 8, 8, 8,
  ]);
});

test('the live theme follows the window and the script', () => {
  const live = (windowWidth: number, lineHeightMultiplier?: number) =>
    generateTheme({ theme: ZV_LIGHT_THEME, windowWidth, windowHeight: 800, overrides: { lineHeightMultiplier } });
  expect(live(390)).toMatchObject({
    DIMENSION: { window: { width: 390, height: 800 } },
    BREAKPOINT: { isMedium: true, tSmall: false, isExtraSmall: false },
  });
  expect(live(320).BREAKPOINT).toMatchObject({ tSmall: true, isExtraSmall: true });
  expect([359, 360, 767, 768].map((width) => live(width).BREAKPOINT.tMedium)).toEqual([true, false, false, true]);
  expect(style(live(390, 1.5), 'tag-regular').lineHeight).toBe(18);
  expect(style(live(390), 'tag-regular').lineHeight).toBe(12 * 1.2);
});

test('above every provider the default theme holds', async () => {
  const { result } = await renderHook(useTheme);
  expect(result.current).toBe(ZV_LIGHT_THEME);
  const bare = await renderHook(useTheme, { wrapper: LUMOThemeProvider });
  expect(bare.result.current).toBe(ZV_LIGHT_THEME);
  expect(getBrandTheme('??').LIGHT_THEME).toBe(ZV_LIGHT_THEME);
});
