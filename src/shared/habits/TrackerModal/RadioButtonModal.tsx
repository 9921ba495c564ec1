/*
 * Shows a sheet with a list of radio buttons and one button that submits the choice.
 * `RadioButtonModal` holds the chosen id; the list and its rows keep no state, but get that id
 * handed down and report a press back up. Submitting sends the whole option, not just its id, and
 * then closes the sheet.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Shaped } from '@/core/shape';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';

import { MainButton, SheetFrame } from './frame';
import type { ITrackerModalProps, option, optionStyles } from './shape';
import { generateStyles } from './TrackerModal.styles';
import type { ITrackerModalActions } from './types';

type Option = Shaped<typeof option>;
/**
 * Leaves out null and undefined, so that an empty text can stand for "nothing chosen yet".
 */
type OptionId = NonNullable<Option['id']>;

interface IRadioButtonModalProps extends Pick<ITrackerModalProps, 'options' | 'button' | 'config'> {
  actions: Partial<Pick<ITrackerModalActions, 'onSubmiting'>> & { close: () => void };
}

/** Asks for one of a few answers. */
export function RadioButtonModal({ options, button, config, actions }: IRadioButtonModalProps) {
  const { list = [], defaultSelected = '' } = options ?? {};
  // One of the two may have come as a number, the other as a text.
  const preselected = list.find(({ id }) => String(id) === String(defaultSelected));
  // Takes the id as the list has it: with a `defaultSelected` of '1' and an option whose id is 1,
  // `chosen` becomes the number 1. The strict comparisons in `submit` and in the rows depend on
  // that. The state reads this value at mount only, so a later `defaultSelected` needs a new
  // mount.
  const [chosen, setChosen] = useState<OptionId>(preselected?.id ?? defaultSelected);

  function submit(): void {
    // The spread hands over a copy, and turns a search without a result into an empty object.
    actions.onSubmiting?.({ ...list.find(({ id }) => id === chosen) });
    actions.close();
  }

  return (
    <SheetFrame config={config} onDismiss={actions.close}>
      <RadioButtonV1List list={list} selected={chosen} actions={{ onOptionSelected: setChosen }} />
      <MainButton button={button} disabled={chosen === ''} onPress={submit} />
    </SheetFrame>
  );
}

interface IListProps {
  list: readonly Option[];
  selected: OptionId;
  /** For every row that has none of its own. */
  config?: Shaped<typeof optionStyles>;
  actions: { onOptionSelected: (id: OptionId) => void };
}

/**
 * Rows are keyed by their position, so ids need not be unique for React. The styles are merged one
 * level deep: a row with its own `textStyles` replaces that whole group and keeps the list's
 * `imageStyles`.
 */
function RadioButtonV1List({ list, selected, config, actions }: IListProps) {
  return (
    <View accessibilityRole="radiogroup">
      {list.map((item, index) => (
        <RadioButtonV1
          key={index}
          id={item.id}
          label={item.label}
          image={item.image}
          config={{ ...config, ...item.config }}
          selected={selected}
          actions={{ onValueChange: actions.onOptionSelected }}
        />
      ))}
    </View>
  );
}

interface IRowProps extends Option {
  selected: OptionId;
  actions: { onValueChange: (id: OptionId) => void };
}

function RadioButtonV1({ id = '', label, image, config, selected, actions }: IRowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const circles = {
    radioButtonOuterCircle: config?.buttonOuterCircleStyles,
    radioButtonInnerCircle: config?.buttonInnerCircleStyles,
  };
  return (
    <CustomPressable
      accessibilityRole="radio"
      aria-checked={id === selected}
      style={[styles.option, config?.buttonContainerStyles]}
      onPress={() => actions.onValueChange(id)}
    >
      <PlainRadioButton isChecked={id === selected} config={circles} />
      <OptimizedImage source={{ uri: image }} viewWidth="SMALL" style={[styles.optionImage, config?.imageStyles]} />
      <Typography variant="body-base-regular" style={[styles.rest, config?.textStyles]}>
        {label}
      </Typography>
    </CustomPressable>
  );
}
