/*
 * Checks the measures the grid computes for its cells at different window widths, and the props it
 * gives to each cell.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import Grid from '.';
import { ZV_LIGHT_THEME } from '../../../theme';
import { generateStyles, type IGridConfig } from './Grid.styles';

const inWindow = (width: number) => ({ ...ZV_LIGHT_THEME, DIMENSION: { window: { width, height: 800 } } });

// The measures are cell width, side padding, vertical padding and outer margin. In the third case
// the width is (360 - 2 * 16 + 8) / 2 = 168 and the margin 16 - 8 / 2 = 12. At 720 all lengths
// double, and in the last case a 0 counts as not given.
test.each<[number, IGridConfig, number[]]>([
  [360, {}, [113.33, 5, 5, 10]],
  [720, {}, [226.67, 10, 10, 20]],
  [360, { noOfColumns: 2, gridColumnGap: 8, gridRowGap: 20, gridMargin: 16 }, [168, 4, 10, 12]],
  [360, { noOfColumns: 0, gridMargin: 0 }, [113.33, 5, 5, 10]],
])('in a window %d wide, %j', (width, config, measures) => {
  const { cell, content } = generateStyles(inWindow(width), config);
  const found = [cell.width, cell.paddingHorizontal, cell.paddingVertical, content.marginHorizontal];
  expect(found.map((length) => Math.round(length * 100) / 100)).toEqual(measures);
});

const Cell = ({ name, index, actions }: { name: string; index: number; actions?: { mark: string } }) => (
  <Text>{`${index} ${name}${actions?.mark}`}</Text>
);

// The second item brings a mark of its own, "?", and must still show the grid's "!".
test('cells know their place, and the grid’s actions replace their own', async () => {
  const data = [{ name: 'Hair' }, { name: 'Skin', actions: { mark: '?' } }];
  await render(<Grid data={data} GridItem={Cell} actions={{ mark: '!' }} />);
  expect(screen.getByText('0 Hair!')).toBeOnTheScreen();
  expect(screen.getByText('1 Skin!')).toBeOnTheScreen();
});
