/*
 * Checks how wide a tab's picture is drawn, by window width and configured size.
 */
import { render, screen } from '@testing-library/react-native';

import { LUMOThemeProvider, ZV_LIGHT_THEME } from '@/lumo/src/theme';
import { generateTheme } from '@/lumo/src/theme/generateTheme';

import { TabBarIcon } from '.';

// Narrow windows enlarge by 1.4: the default 24 gives 33.6, hence the rounding to 34, and 20 gives
// 28. At 768 the size stays as configured.
test.each([
  [390, undefined, 34],
  [390, 20, 28],
  [768, 20, 20],
])('in a window of %i a picture of the size %s is %i wide', async (windowWidth, iconSize, width) => {
  await render(
    <LUMOThemeProvider theme={generateTheme({ theme: ZV_LIGHT_THEME, windowWidth, windowHeight: 800 })}>
      <TabBarIcon focused icons={{ active: 'https://images.example.com/a.png' }} iconSize={iconSize} />
    </LUMOThemeProvider>,
  );
  expect(Math.round(screen.root?.props.style.width)).toBe(width);
});
