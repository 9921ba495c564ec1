import { useState } from 'react';

/** The places of the chosen options, and these themselves, in the order of choosing. A single choice can't be undone. */
export function useChoice<Option>(options: readonly Option[], multiSelect: boolean) {
  const [selectedItem, setSelectedItem] = useState<readonly number[]>([]);
  const handleItemClick = (_item: unknown, index: number) =>
    setSelectedItem((places) => {
      if (!multiSelect) return [index];
      return places.includes(index) ? places.filter((place) => place !== index) : [...places, index];
    });
  return { selectedItem, chosen: selectedItem.flatMap((place) => options[place] ?? []), handleItemClick };
}

/** What the rows and the cards of a choice take. */
export interface IChoiceProps {
  multiSelect: boolean;
  selectedItem: readonly number[];
  handleItemClick: ReturnType<typeof useChoice>['handleItemClick'];
}

/** What makes a row or a card one of the options: its role, its state and its press. */
export const asOption = ({ item, index, ...choice }: IChoiceProps & { item: unknown; index: number }) =>
  ({
    accessibilityRole: choice.multiSelect ? 'checkbox' : 'radio',
    'aria-checked': choice.selectedItem.includes(index),
    onPress: () => choice.handleItemClick(item, index),
  }) as const;
