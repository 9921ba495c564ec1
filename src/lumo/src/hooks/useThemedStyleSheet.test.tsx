import { renderHook } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { type ITheme, LUMOThemeProvider, RV_LIGHT_THEME, ZV_LIGHT_THEME } from '../theme';
import { useThemedStyleSheet } from './useThemedStyleSheet';

interface Params {
  flags: { isWide: boolean };
}
const generateStyles = ({ DLS }: ITheme, { flags }: Params) => ({
  box: { backgroundColor: DLS.COLOR.PRIMARY[500], width: flags.isWide ? 2 : 1 },
});

test('styles are held while theme and parameter values are equal, and made anew otherwise', async () => {
  let theme = ZV_LIGHT_THEME;
  const { result, rerender } = await renderHook(
    ({ isWide }: { isWide: boolean }) => useThemedStyleSheet(generateStyles, { flags: { isWide } }),
    {
      initialProps: { isWide: false },
      wrapper: ({ children }) => <LUMOThemeProvider theme={theme}>{children}</LUMOThemeProvider>,
    },
  );
  const first = result.current;
  await rerender({ isWide: false });
  expect(result.current).toBe(first);

  await rerender({ isWide: true });
  expect(result.current.box.width).toBe(2);

  theme = RV_LIGHT_THEME;
  await rerender({ isWide: true });
  expect(result.current.box).toEqual({ backgroundColor: '#005995', width: 2 });
});

test("views that ask for the same share their styles, but never each other's animated value", async () => {
  const fading = (_: ITheme, params: { opacity: number | Animated.Value }) => ({ box: params });
  const values = [1, 1, new Animated.Value(0), new Animated.Value(0)] as const;
  const { result } = await renderHook(() => [
    useThemedStyleSheet(fading, { opacity: values[0] }),
    useThemedStyleSheet(fading, { opacity: values[1] }),
    useThemedStyleSheet(fading, { opacity: values[2] }),
    useThemedStyleSheet(fading, { opacity: values[3] }),
  ]);
  expect(result.current[1]).toBe(result.current[0]);
  expect(result.current[3]?.box.opacity).toBe(values[3]);
});
