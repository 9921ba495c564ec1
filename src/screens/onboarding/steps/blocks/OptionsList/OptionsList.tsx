/*
 * Lays options out in a grid and keeps track of which are chosen. The choice is held as places in
 * `items`, not as values, so two options with equal `dataToPass` stay distinct. A press runs the
 * option's actions and changes the choice, and an effect then reports the matching values through
 * `handleWidgetAction`.
 */
import { chunk, xor } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { type StepProps, stepView } from '../../step';
import { useStepActions } from '../../useStepActions';
import { CompactOption, ExpandedOption } from './Option';
import { optionsList } from './shape';

/** Reports the values of the chosen options, in the order in which they were chosen. */
export const OptionsList = stepView(optionsList, OptionsListView);

function OptionsListView({ data, handleWidgetAction }: StepProps<typeof optionsList>) {
  const { items, multiSelect, variant, itemsPerRow, showSelectionBox } = data;
  const styles = useThemedStyleSheet(generateStyles, itemsPerRow);
  const { runStepActions } = useStepActions();
  const [choice, setChoice] = useState<readonly number[]>([]);

  // An option without a value is reported as null, so the report is as long as the choice. The
  // effect also runs on mount, which reports `[]` before anything is chosen.
  const report = useEffectEvent((places: readonly number[]) =>
    handleWidgetAction?.(places.map((place) => items[place]?.dataToPass ?? null)),
  );
  useEffect(() => {
    report(choice);
  }, [choice]);

  // The actions run on every press, also on one that undoes a choice. With `multiSelect`, `xor`
  // adds or removes the place: `[2, 0]` becomes `[2, 0, 1]` after pressing 1, and `[0]` after
  // pressing 2. Otherwise the new place replaces the old one.
  function choose(place: number): void {
    void runStepActions(items[place]!.actions);
    setChoice((before) => (multiSelect ? xor(before, [place]) : [place]));
  }

  if (items.length === 0) return null;
  // Any variant other than `EXPANDED` gives rows. `entries()` below pairs each item with its place
  // before `chunk` splits them, so places keep counting across rows: five items, two per row, give
  // 0–1, 2–3 and 4.
  const Option = variant === 'EXPANDED' ? ExpandedOption : CompactOption;
  return (
    <View role={multiSelect ? 'group' : 'radiogroup'} style={styles.grid}>
      {chunk([...items.entries()], itemsPerRow).map((cells, row) => (
        <View key={row} style={styles.row}>
          {cells.map(([place, item]) => (
            <View key={place} style={styles.cell}>
              <Option
                item={item}
                isSelected={choice.includes(place)}
                multiSelect={multiSelect}
                showSelectionBox={showSelectionBox}
                handleItemClick={() => choose(place)}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The row's negative margin cancels the outer half gaps of its first and last cell, so the grid
 * keeps its full width. Three per row gives cells of about 33.3%.
 */
const generateStyles = ({ DLS: { SIZE } }: ITheme, itemsPerRow: number) =>
  StyleSheet.create({
    grid: { gap: SIZE[1] },
    // The gap lies inside the cells, so that those of a shorter last row are as wide as the others.
    row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -SIZE[0.5] },
    cell: { width: `${100 / itemsPerRow}%`, paddingHorizontal: SIZE[0.5] },
  });
