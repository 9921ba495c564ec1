/*
 * Checks the cell size under a window of known width, and that lists without entries draw nothing.
 */
import { render, screen } from '@testing-library/react-native';

import ImageAndTextList from '.';
import { LUMOThemeProvider, ZV_LIGHT_THEME } from '../../../theme';

test('three square cells fill the window, but for a little', async () => {
  const theme = { ...ZV_LIGHT_THEME, DIMENSION: { window: { width: 400, height: 800 } } };
  await render(
    <LUMOThemeProvider theme={theme}>
      <ImageAndTextList data={[{ id: 1, label: 'Vitamin <b>E</b>' }]} />
    </LUMOThemeProvider>,
  );
  // Climbs from the caption to its cell, so another wrapper inside the item would change the
  // number of steps.
  const cell = screen.getByText('Vitamin E').parent?.parent?.parent;
  expect(cell).toHaveStyle({ width: 376 / 3, height: 376 / 3 });
});

// The cast lets through what the types forbid but a server may send.
test.each([undefined, null, [], [null]])('%j shows nothing', async (data) => {
  await render(<ImageAndTextList data={data as []} />);
  expect(screen.toJSON()).toBeNull();
});
