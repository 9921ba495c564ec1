/*
 * Checks which font, size and colour the text component ends up with, by rendering it and reading
 * the style of the text element. The table runs without a theme provider and so pins the defaults.
 * The later tests put a provider around the text to see the brand's own font, and the italic face
 * that arrives after the first render.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { isLoaded } from 'expo-font';
import { StyleSheet } from 'react-native';

import Typography, { type ITypographyProps } from '.';
import { LUMOThemeProvider, RV_LIGHT_THEME, YL_LIGHT_THEME, ZV_LIGHT_THEME } from '../../../theme';

/**
 * Flattening merges the list of styles from first to last, so what comes back is the value that
 * wins.
 */
async function styleOf(props: ITypographyProps) {
  await render(<Typography {...props}>Text</Typography>);
  return StyleSheet.flatten(screen.getByText('Text').props.style);
}

// Keys that a row doesn't list aren't compared. "constructor" is a name that plain objects
// inherit, so a careless lookup would find something under it. In the last row the variant's size
// of 12 beats the 40 in the style, while the margin stays.
test.each<[string, ITypographyProps, object]>([
  ['nothing given', {}, { fontFamily: 'Figtree-Regular', fontSize: 10, lineHeight: 12, color: '#212121' }],
  ['a variant the theme lacks', { variant: 'huge' }, { fontFamily: 'Figtree-Regular', fontSize: 10 }],
  ['an object member as variant', { variant: 'constructor' }, { fontFamily: 'Figtree-Regular', fontSize: 10 }],
  ['an empty colour', { color: '' }, { color: '#212121' }],
  ['a colour in both', { color: '#111111', style: { color: '#222222' } }, { color: '#222222' }],
  ['a weight', { style: { fontWeight: '600' } }, { fontFamily: 'Figtree-Regular', fontWeight: 'normal' }],
  ['a size of its own', { variant: 'tag-regular', style: { fontSize: 40, margin: 2 } }, { fontSize: 12, margin: 2 }],
])('%s', async (_, props, style) => {
  expect(await styleOf(props)).toMatchObject(style);
});

test('takes the brand in force and can always be found', async () => {
  await render(
    <LUMOThemeProvider theme={YL_LIGHT_THEME}>
      <Typography variant="heading-lg-bold" testID="">
        Text
      </Typography>
    </LUMOThemeProvider>,
  );
  // The empty `testID` given above counts as none, so the text is found under its default name.
  expect(StyleSheet.flatten(screen.getByTestId('Typography').props.style)).toMatchObject({
    fontFamily: 'Poppins-SemiBold',
    fontSize: 26,
  });
});

test.each([
  ['Figtree-BoldItalic', ZV_LIGHT_THEME],
  ['HankenGrotesk-BoldItalic', RV_LIGHT_THEME],
  ['Poppins-SemiBoldItalic', YL_LIGHT_THEME],
])('italic text loads and takes %s', async (fontFamily, theme) => {
  await render(
    <LUMOThemeProvider theme={theme}>
      <Typography variant="body-base-bold" style={[{ fontStyle: 'italic' }]}>
        Text
      </Typography>
    </LUMOThemeProvider>,
  );
  // The first render still has the upright face, and the italic one replaces it once an effect has
  // loaded it, hence the wait.
  await waitFor(() => expect(screen.getByText('Text')).toHaveStyle({ fontFamily, fontStyle: 'normal' }));
  expect(isLoaded(fontFamily)).toBe(true);
});
