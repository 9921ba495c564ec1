/*
 * Lays out the trending terms as chips that wrap onto further rows, and keeps which term is
 * selected. A press goes from the chip to `select`, which updates that state and then tells the
 * caller the term and its place, counted from 0.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { TrendingChip } from './TrendingChip';

export interface ITrendingSearchProps {
  data?: readonly string[];
  /** The term is empty when the selected chip was pressed again. */
  actions?: { onTrendingSearchItemSelect?: (term: string, position: number) => void };
}

/** What others search for, as chips. */
export function TrendingSearch({ data = [], actions }: ITrendingSearchProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { ERROR, NEUTRALS } = useTheme().DLS.COLOR;
  // Empty means that no chip is selected. The term is kept, not its place, so equal terms in the
  // data light up together.
  const [selected, setSelected] = useState('');
  if (data.length === 0) return null;

  function select(label: string, position: number) {
    // Pressing "Sleep" twice gives "Sleep" and then an empty term, with the same position both
    // times.
    const term = label === selected ? '' : label;
    setSelected(term);
    actions?.onTrendingSearchItemSelect?.(term, position);
  }

  // The border turns transparent instead of going away, so a chip keeps its size when it is
  // selected.
  const selectedLook = { backgroundColor: ERROR[500], borderColor: 'transparent', labelColor: NEUTRALS.WHITE };
  return (
    <View style={styles.chips}>
      {data.map((term, position) => (
        <TrendingChip
          key={`TRENDING_SEARCH_${position}`}
          nativeID={`TRENDING_SEARCH_${position}`}
          label={term}
          index={position}
          config={term === selected ? selectedLook : undefined}
          onItemSelected={select}
        />
      ))}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1], paddingHorizontal: SIZE[2] } });
