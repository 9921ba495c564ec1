/*
 * Offers icons as round buttons through `PickerRow`, and marks the chosen one by swapping its
 * colours: a `PAPER` icon on `INK`, where the others are `INK` on `LINE`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { noop } from 'es-toolkit';

import { type IconName, INK, LINE, PAPER } from '../look';
import { PickerRow } from '../PickerRow';

export interface IIconPickerProps {
  icons: readonly IconName[];
  selectedIcon?: IconName;
  onSelect?: (icon: IconName) => void;
}

/**
 * Without `selectedIcon` no button is marked. A press only calls `onSelect`; the mark moves when
 * the owner passes the new icon.
 */
export function IconPicker({ icons, selectedIcon, onSelect = noop }: IIconPickerProps) {
  return (
    <PickerRow
      options={icons}
      selected={selectedIcon}
      onSelect={onSelect}
      fillOf={(icon) => (icon === selectedIcon ? INK : LINE)}
    >
      {(icon, isSelected) => <MaterialIcons name={icon} size={24} color={isSelected ? PAPER : INK} />}
    </PickerRow>
  );
}
