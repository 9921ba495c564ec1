import { type ComponentType, createElement, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { selectionAfter } from '@/lumo/src/components/common/CheckBoxList/selection';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import type { FormOption, IAnswerRecord } from '@/stores/form-questions';

import {
  CategorySelectionOption,
  ChatOptionColumn,
  ChatOptionRounded,
  ChatOptionRow,
  type IOptionProps,
  TimelineOption,
} from './looks';
import { MultiSelectNudge } from './MultiSelectNudge';

type Selection = readonly IAnswerRecord[];

interface IOptionsListProps extends Omit<IOptionProps['actions'], 'onOptionSelected'> {
  multiSelect?: boolean;
  options?: readonly FormOption[];
  values?: Selection;
  uiType?: string;
  /** Colours the options that have no category of their own. */
  selectedCategory?: string;
  getCategoryFromAppointmentCategory?: (code: string) => string;
  onValueChange?: (selection: Selection) => void;
  onCategorySelectionViewed?: () => void;
}

const LOOKS = new Map<string, ComponentType<IOptionProps>>([
  ['ROUNDED', ChatOptionRounded],
  ['RECTANGULAR', ChatOptionRow],
  ['CATEGORY_SELECTION', CategorySelectionOption],
  ['TIMELINE_RECTANGULAR', TimelineOption],
]);
const STACKED = ['LIST', 'CATEGORY_SELECTION', 'TIMELINE_RECTANGULAR'];
const TWO_IN_A_ROW = ['ROUNDED', ''];

const getOptionToRender = (uiType: string) => LOOKS.get(uiType) ?? ChatOptionColumn;
const getContainerForUIType = (uiType: string) => (STACKED.includes(uiType) ? 'container' : 'columnContainer');

const asCheckBox = (record: IAnswerRecord) => ({ id: record.option, text: record.text, record });

/** The options of a step. The selection is the form's: every tap hands on the whole new one. */
export function OptionsList(props: IOptionsListProps) {
  const { multiSelect = false, options = [], values = [], uiType = '', selectedCategory = '' } = props;
  const styles = useThemedStyleSheet(generateStyles, { multiSelect });
  const { onValueChange, onCategorySelect, onRxCategoryChange, getCategoryFromAppointmentCategory } = props;

  const onAppear = useEffectEvent(() => {
    const chosenInAdvance = options.filter(({ isSelected }) => isSelected);
    if (chosenInAdvance.length > 0) onValueChange?.(chosenInAdvance);
    if (uiType === 'CATEGORY_SELECTION') props.onCategorySelectionViewed?.();
  });
  useEffect(() => onAppear(), []);

  function onOptionSelected(value: IAnswerRecord): void {
    if (!multiSelect) return onValueChange?.([value]);
    const next = selectionAfter(asCheckBox(value), values.map(asCheckBox), options.map(asCheckBox));
    onValueChange?.(next.map(({ record }) => record));
  }

  const stateOf = (option: FormOption) => ({
    ...option,
    isSelected: values.some((value) => value.option === option.option),
    category: option.category ? (getCategoryFromAppointmentCategory?.(option.category) ?? '') : selectedCategory,
    isNoUiType: !uiType,
    multiSelect,
  });

  return (
    <View style={styles[getContainerForUIType(uiType)]}>
      {options.map((option) => (
        <View key={`${option.option}-${option.text}`} style={TWO_IN_A_ROW.includes(uiType) ? styles.half : styles.own}>
          {createElement(getOptionToRender(uiType), {
            state: stateOf(option),
            actions: { onOptionSelected, onCategorySelect, onRxCategoryChange },
          })}
        </View>
      ))}
      {multiSelect && values.length > 0 && <MultiSelectNudge category={selectedCategory} />}
    </View>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme, { multiSelect }: { multiSelect: boolean }) =>
  StyleSheet.create({
    container: { width: '100%', marginBottom: multiSelect ? SIZE[4] : 0 },
    columnContainer: { flexDirection: 'row', flexWrap: 'wrap', width: '100%' },
    half: { width: '50%' },
    own: { maxWidth: '100%' },
  });
