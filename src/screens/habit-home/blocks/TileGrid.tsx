import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

interface ITileGridProps<Tile> {
  tiles: readonly Tile[];
  /** 1 to 3. */
  columns: number;
  style?: StyleProp<ViewStyle>;
  cellOf: (tile: Tile) => Pick<ViewProps, 'nativeID' | 'style'> & { children: ReactNode };
}

/** Tiles in rows as wide as a phone's page. */
export function TileGrid<Tile>({ tiles, columns, style, cellOf }: ITileGridProps<Tile>) {
  const { SIZE } = useTheme().DLS;
  const styles = useThemedStyleSheet(generateStyles);
  const width = tiles.length === 1 ? SIZE[41] : SIZE[39] / columns;
  const gap = columns === 3 ? SIZE[1] : SIZE[2];
  const endsRow = (place: number) => (columns === 3 ? place % 3 === 2 : place % 2 === 1);
  return (
    <View style={[styles.grid, style]}>
      {tiles.map(cellOf).map((cell, place) => (
        <View
          key={place}
          {...cell}
          style={[{ width, marginRight: endsRow(place) ? 0 : gap, marginBottom: gap }, cell.style]}
        />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    // A full row is exactly as wide as the grid, and a rounded pixel must not break it: hence the spare room at its end.
    grid: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', width: SIZE[42], marginStart: SIZE[1] },
  });
