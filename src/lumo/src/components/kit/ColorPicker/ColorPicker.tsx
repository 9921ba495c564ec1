/*
 * Offers colours as round buttons, through `PickerRow`, with a tick on the chosen one. The owner
 * keeps the choice and passes it back as `selectedColor`.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { noop } from 'es-toolkit';

import { PAPER } from '../look';
import { PickerRow } from '../PickerRow';

export interface IColorPickerProps {
  /**
   * Each string is the fill, the key and the screen reader's label of its button, so it must not
   * occur twice.
   */
  colors?: readonly string[];
  /**
   * Compared as text: '#f44336' does not match '#F44336', and no button would have the tick.
   */
  selectedColor?: string;
  onSelect?: (color: string) => void;
}

/**
 * Named because it is both the first of the hues and the colour chosen when the owner gives none.
 */
const RED = '#F44336';
/** Once around the hues, from red to blue grey. */
const HUES = [
  RED,
  '#E91E63',
  '#9C27B0',
  '#673AB7',
  '#3F51B5',
  '#2196F3',
  '#03A9F4',
  '#00BCD4',
  '#009688',
  '#4CAF50',
  '#8BC34A',
  '#CDDC39',
  '#FFEB3B',
  '#FFC107',
  '#FF9800',
  '#FF5722',
  '#795548',
  '#9E9E9E',
  '#607D8B',
];

export function ColorPicker({ colors = HUES, selectedColor = RED, onSelect = noop }: IColorPickerProps) {
  return (
    <PickerRow options={colors} selected={selectedColor} onSelect={onSelect} fillOf={(color) => color}>
      {(_, isSelected) => isSelected && <MaterialIcons name="check" size={24} color={PAPER} />}
    </PickerRow>
  );
}
