/*
 * Lists the concerns as radio rows inside a `ChoiceSheet`, which passes the current ids and a
 * `choose` function to its content. What the sheet applies goes to the caller through
 * `handleOnApplyPress`.
 */
import { ScrollView } from 'react-native';

import { ChoiceSheet, type ISheetProps } from './ChoiceSheet';
import { OptionRow } from './options';
import type { IConcern, IConcernSelector } from './shape';

interface IRadioButtonBottomSheetProps extends ISheetProps, Pick<IConcernSelector, 'filters' | 'buttons'> {
  selectedConcern?: IConcern;
  /** Without an id the customer wants no concern. */
  handleOnApplyPress?: (id?: string) => void;
}

/** Offers the concerns. */
export function RadioButtonBottomSheet({
  filters,
  selectedConcern,
  handleOnApplyPress,
  ...sheet
}: IRadioButtonBottomSheetProps) {
  // The sheet works with lists of ids, so the single concern is wrapped on the way in and unpacked
  // on the way out: `['a']` becomes `'a'`, and an empty list becomes undefined, meaning no
  // concern.
  return (
    <ChoiceSheet
      {...sheet}
      closesOnTouchDown
      selectedIds={selectedConcern ? [selectedConcern.id] : []}
      onApply={([id]) => handleOnApplyPress?.(id)}
    >
      {(ids, choose) => (
        <ScrollView role="radiogroup">
          {filters.map(({ id, concern }) => (
            <OptionRow
              key={id}
              label={concern}
              role="radio"
              isRound
              isChosen={ids.includes(id)}
              onPress={() => choose([id])}
            />
          ))}
        </ScrollView>
      )}
    </ChoiceSheet>
  );
}
