import { xor } from 'es-toolkit';
import { ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { ChoiceSheet, type ISheetProps } from './ChoiceSheet';
import { OptionRow, OptionTile } from './options';
import { idsOf } from './selection';
import type { IOption } from './shape';

interface IMultiSelectBottomSheetProps extends ISheetProps {
  data: readonly IOption[];
  selectedSubconcern: readonly IOption[];
  isSubconcernSingleSelect?: boolean;
  showSubconcernImageUI?: boolean;
  handleOnApplyPress: (ids: readonly string[]) => void;
}

/** Offers one level of a concern's sub-concerns, as rows or as pictures. */
export function MultiSelectBottomSheet({
  data,
  selectedSubconcern,
  isSubconcernSingleSelect = false,
  showSubconcernImageUI = false,
  handleOnApplyPress,
  ...sheet
}: IMultiSelectBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const Option = showSubconcernImageUI ? OptionTile : OptionRow;
  return (
    <ChoiceSheet {...sheet} selectedIds={idsOf(selectedSubconcern)} onApply={handleOnApplyPress}>
      {(ids, choose) => (
        <ScrollView
          style={showSubconcernImageUI ? styles.tiles : styles.rows}
          contentContainerStyle={showSubconcernImageUI && styles.grid}
        >
          {data.map(({ id, ...option }) => (
            <Option
              key={id}
              {...option}
              role={isSubconcernSingleSelect ? 'radio' : 'checkbox'}
              isChosen={ids.includes(id)}
              onPress={() => choose(isSubconcernSingleSelect ? [id] : xor(ids, [id]))}
            />
          ))}
        </ScrollView>
      )}
    </ChoiceSheet>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    rows: { height: SIZE[39] },
    tiles: { maxHeight: SIZE[39] },
    grid: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZE[1], padding: SIZE[2] },
  });
