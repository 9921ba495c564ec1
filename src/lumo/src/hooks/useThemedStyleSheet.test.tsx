import { renderHook } from '@testing-library/react-native';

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
