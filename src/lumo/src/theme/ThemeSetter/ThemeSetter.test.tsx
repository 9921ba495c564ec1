import { renderHook } from '@testing-library/react-native';

import { useAppConfigStore } from '@/config/appConfig';
import { useUserPreferenceStore } from '@/core/userPreferences';

import { getThemeOverride, ThemeSetter } from '.';
import { useTheme } from '..';

const FALLBACK = { 500: '#4A90DA', 400: '#6EA6E1', 300: '#92BCE9', 200: '#B7D3F0', 100: '#EDF4FB' };

const configure = (categoryColors: unknown) =>
  useAppConfigStore.getState().setAppConfig({ dlsColors: { categoryColors: categoryColors as never } });

async function liveTheme() {
  const { result } = await renderHook(useTheme, { wrapper: ThemeSetter });
  return result.current.DLS;
}

test('configured category colours replace the brand’s own, and misfits take the fallback', async () => {
  configure({ skin: { 500: '#000001', 100: '#000002', 50: '#000003' }, hair: 'blue', sleep: null });
  const { CATEGORY } = (await liveTheme()).COLOR;
  expect(CATEGORY('skin')).toEqual({ 500: '#000001', 100: '#000002' });
  expect(['hair', 'sleep', 'nutrition', ''].map((name) => CATEGORY(name))).toEqual([
    FALLBACK,
    FALLBACK,
    FALLBACK,
    FALLBACK,
  ]);
});

test.each([undefined, {}])('without configured colours (%j) the brand’s own hold', async (categoryColors) => {
  configure(categoryColors);
  expect((await liveTheme()).COLOR.CATEGORY('sleep')[400]).toBe('#9B91D9');
});

test('a script with taller letters gets taller lines', async () => {
  useUserPreferenceStore.getState().setUserPreference({ tllang: 'hi' });
  expect((await liveTheme()).TYPOGRAPHY.VARIANTS['subheading-bold'].lineHeight).toBe(24);
  expect(getThemeOverride('YL', 'hi')).toEqual({ lineHeightMultiplier: 1.8 });
  expect(getThemeOverride('ZV', 'ta')).toEqual({ lineHeightMultiplier: undefined });
});
