/*
 * Fires a layout event by hand, as the cards wait for a measured width and the test renderer does
 * no layout.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import ResponsiveGrid from '.';

test.each([
  [1, 380],
  [2, 186],
])('%d columns share the width of the grid, once it is known', async (column, width) => {
  await render(
    <ResponsiveGrid
      gridConfig={{ column: { 320: column } }}
      data={['Oil', 'Serum', 'Soap']}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  expect(screen.queryByText('Oil')).toBeNull();
  await fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width: 380 } } });
  // Without a gap table the gap is 8, so two columns get (380 - 8) / 2 = 186 each.
  expect(screen.getByText('Soap').parent).toHaveStyle({ width, marginBottom: 8 });
});
