/*
 * Renders the label with different props and compares the flattened styles of its box and its
 * text. A row holds the name of the case, the props, the box styles and the text styles.
 */
import { render, screen } from '@testing-library/react-native';
import { pick } from 'es-toolkit';
import { StyleSheet } from 'react-native';

import { type IStringComponentProps, StringComponent } from '.';

// One step is 8 pixels, so a `marginTop` of 3 gives 24 and a radius of '0.5' gives 4. 'much' is no
// step and falls back to the default of 1, hence the 8.
test.each<[string, IStringComponentProps, object, object]>([
  [
    'tinted',
    {},
    { backgroundColor: '#EBF1F9', paddingTop: 8, paddingStart: 8, borderRadius: 24 },
    { color: '#22548A', fontSize: 12 },
  ],
  [
    'in steps, of which some are none',
    { stylesConfig: { container: { marginTop: 3, paddingTop: 'much', borderRadius: '0.5', width: '50%' } } },
    { marginTop: 24, paddingTop: 8, borderRadius: 4, width: '50%' },
    {},
  ],
  [
    'plain',
    { hasSingleTreatmentProp: true, stylesConfig: { container: { marginTop: 3, paddingBottom: 3 } } },
    { backgroundColor: undefined, marginTop: undefined, paddingStart: undefined, paddingTop: 8, paddingBottom: 4 },
    { color: '#666666' },
  ],
  [
    'with ready styles over it',
    { otherStylesConfig: { container: { backgroundColor: 'white', marginHorizontal: 16 }, text: { color: 'black' } } },
    { backgroundColor: 'white', marginHorizontal: 16, marginStart: undefined },
    { color: 'black' },
  ],
])('%s', async (_, props, box, label) => {
  await render(<StringComponent text="Hair" {...props} />);
  const style = StyleSheet.flatten(screen.root?.props.style);
  // `toEqual` treats a missing key like an undefined one, so an `undefined` in a row demands that
  // the style sets no such value.
  expect(pick(style, Object.keys(box))).toEqual(box);
  expect(StyleSheet.flatten(screen.getByTestId('Typography').props.style)).toMatchObject(label);
});
