/*
 * Checks the box that DashedChip makes of its config, and that it draws nothing without a label.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import DashedChip, { type IDashedChipProps } from '.';

// A size that can't be read, such as "wide", becomes "auto", and a space after "55%" does no harm.
// A `marginBottom` of null gives the theme's 8.
test.each<[IDashedChipProps['config'], object]>([
  [undefined, { width: 'auto', height: 'auto', backgroundColor: 'transparent' }],
  [
    { width: '55% ', height: '46px' },
    { width: '55%', height: 46 },
  ],
  [
    { width: '', height: 40, backgroundColor: 'white' },
    { width: 'auto', height: 40, backgroundColor: 'white' },
  ],
  [
    { width: 'wide', height: 'auto', marginBottom: null },
    { width: 'auto', height: 'auto', marginBottom: 8 },
  ],
])('%j', async (config, box) => {
  await render(<DashedChip label="HAIR20" config={config} />);
  expect(StyleSheet.flatten(screen.root?.props.style)).toMatchObject(box);
});

test('a picture alone makes no chip', async () => {
  await render(<DashedChip leadingImage="https://images.example.com/a.png" />);
  expect(screen.toJSON()).toBeNull();
});
