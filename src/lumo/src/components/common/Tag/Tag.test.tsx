/*
 * Checks the colours of a tag, whether given, empty or left out, and that a label without text
 * draws nothing.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import Tag, { type ITagProps } from '.';

const HIGHLIGHT = '#FFEC6B';

test.each<[ITagProps, { fill: string; text: string }]>([
  [
    { textColor: '#198775', backgroundColor: '#E7F3F1' },
    { fill: '#E7F3F1', text: '#198775' },
  ],
  [
    { textColor: '', backgroundColor: '' },
    { fill: HIGHLIGHT, text: '#121212' },
  ],
  [{}, { fill: HIGHLIGHT, text: '#121212' }],
])('%j', async (colours, { fill, text }) => {
  await render(<Tag label="20% OFF" {...colours} />);
  const label = screen.getByTestId('20% OFFTag');
  expect(StyleSheet.flatten(label.props.style).color).toBe(text);
  // The ground is painted by the view around the text, so it is read from the label's parent.
  expect(StyleSheet.flatten(label.parent?.props.style).backgroundColor).toBe(fill);
});

// The cast lets through values that the type forbids but that can still arrive at run time, such
// as null or an object.
test.each([undefined, null, '', {}])('the label %j leaves no empty pill', async (label) => {
  await render(<Tag label={label as string} />);
  expect(screen.toJSON()).toBeNull();
});
