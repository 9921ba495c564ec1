/*
 * Shows the options of a filter in a modal sheet and lets the customer change a draft of the
 * choice. The draft starts from `selectedOptions`, `toggle` and the clear button alter it, and
 * nothing reaches the parent until `apply` sends it through `onApply`. The parent owns
 * `isVisible`, so closing is a request made through `onClose`.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import AppModal from '@/lumo/src/components/common/AppModal';
import { BottomSheetContent } from '@/lumo/src/components/common/BaseBottomSheet';
import CheckBox from '@/lumo/src/components/common/CheckBox';
import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { TickIcon } from '@/lumo/src/components/common/TickIcon';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { useTheme } from '@/lumo/src/theme';

import { generateStyles } from './PillBottomSheet.styles';

export interface ISheetOption {
  label?: string;
  /**
   * Tells the options apart: choosing and dropping compare values, so options that share one are
   * treated as the same.
   */
  value?: string;
  /** Shows as chosen whatever the customer does. */
  isSelected?: boolean;
}

export interface IPillBottomSheetProps<Option extends ISheetOption> {
  state?: {
    isVisible?: boolean;
    options?: readonly Option[];
    /** Those in force, with which the sheet opens. */
    selectedOptions?: readonly Option[];
    /**
     * Chooses between checkboxes and radio buttons, and with that whether a press adds to the
     * choice or replaces it.
     */
    isMultiple?: boolean;
    title?: string;
    cancelCtaText?: string;
    acceptCtaText?: string;
  };
  actions?: { onApply?: (chosen: readonly Option[]) => void; onClose?: (isVisible: false) => void };
}

/** The options of one filter. What is chosen in it counts once it is applied. */
export function PillBottomSheet<Option extends ISheetOption>({ state = {}, actions }: IPillBottomSheetProps<Option>) {
  const { isVisible = false, options = [], selectedOptions = [], isMultiple = false, title = '' } = state;
  const { cancelCtaText = 'Clear All', acceptCtaText = 'Apply Filter' } = state;
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;

  // The customer's own choice lasts until the sheet opens again, or other options are in force.
  const occasion = JSON.stringify([isVisible, selectedOptions.map(({ value }) => value)]);
  const [choice, setChoice] = useState({ occasion, chosen: selectedOptions });
  // Setting state during render makes React start again at once, before the old choice reaches the
  // screen, and the comparison stops it from looping. For example, `[true,["a"]]` turns into
  // `[false,["a"]]` when the sheet closes, so an unapplied change to b is dropped; a new array
  // with the same values gives the same string and leaves the draft alone.
  if (choice.occasion !== occasion) setChoice({ occasion, chosen: selectedOptions });
  const { chosen } = choice;
  const choose = (next: readonly Option[]) => setChoice({ occasion, chosen: next });
  // Compares by value and not by object, since `selectedOptions` may hold other objects than
  // `options`.
  const holds = (option: Option) => chosen.some(({ value }) => value === option.value);

  function toggle(option: Option) {
    // A radio option pressed again stays chosen; only the clear button empties the choice. With
    // several allowed, the order is that of the presses: from a, b a press on a leaves b, and
    // another gives b, a.
    if (!isMultiple) choose([option]);
    else choose(holds(option) ? chosen.filter(({ value }) => value !== option.value) : [...chosen, option]);
  }

  function apply() {
    // It can still be pressed while it slides away.
    if (!isVisible) return;
    // An option shown as chosen through its own `isSelected` isn't part of this unless it was also
    // picked or in force.
    actions?.onApply?.(chosen);
    actions?.onClose?.(false);
  }

  if (options.length === 0) return null;
  // Back button and backdrop do nothing here, which leaves the cross and the apply button as the
  // ways to close.
  return (
    <AppModal visible={isVisible} onBackButtonPress={noop} onBackdropPress={noop}>
      <CustomPressable
        accessibilityLabel="Close"
        hitSlop={2}
        style={styles.close}
        onPress={() => actions?.onClose?.(false)}
      >
        <CloseIcon size={SIZE[5]} strokeColor={COLOR.PRIMARY[500]} fill="none" />
      </CustomPressable>
      <BottomSheetContent showDash={false}>
        {!!title && (
          <View style={styles.heading}>
            <Typography variant="body-base-bold" role="heading">
              {title}
            </Typography>
          </View>
        )}
        <ScrollView style={styles.list}>
          {options.map((option) => (
            <OptionRow
              key={option.label}
              label={option.label}
              isChosen={!!option.isSelected || holds(option)}
              isMultiple={isMultiple}
              onPress={() => toggle(option)}
            />
          ))}
        </ScrollView>
        <View style={styles.buttons}>
          <CustomPressable disabled={chosen.length === 0} style={styles.clear} onPress={() => choose([])}>
            <Typography variant="cta-label-lg" color={COLOR.ERROR[chosen.length > 0 ? 500 : 200]}>
              {cancelCtaText}
            </Typography>
          </CustomPressable>
          <CustomPressable style={styles.apply} onPress={apply}>
            <Typography variant="cta-label-lg" color={COLOR.NEUTRALS.WHITE}>
              {acceptCtaText}
            </Typography>
          </CustomPressable>
        </View>
      </BottomSheetContent>
    </AppModal>
  );
}

interface IOptionRowProps {
  label?: string;
  isChosen: boolean;
  isMultiple: boolean;
  onPress: () => void;
}

function OptionRow({ label, isChosen, isMultiple, onPress }: IOptionRowProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  // A radio button rounds both the box and its fill; for checkboxes this is false, which React
  // Native skips in a style list.
  const corners = !isMultiple && styles.round;
  return (
    <CustomPressable
      accessibilityRole={isMultiple ? 'checkbox' : 'radio'}
      aria-checked={isChosen}
      style={styles.row}
      onPress={onPress}
    >
      <Typography variant="subheading-regular" style={[styles.label, isChosen && styles.chosenLabel]}>
        {label}
      </Typography>
      <CheckBox
        state={{ isChecked: isChosen }}
        config={{
          outerSquareCheckedColor: PRIMARY[500],
          outerSquareUncheckedColor: TEXT.SECONDARY_TEXT,
          innerSquareCheckedColor: PRIMARY[500],
          outerSquareStyle: [styles.box, corners, isChosen && styles.chosenBox],
          innerSquareStyle: corners,
        }}
      >
        {isChosen && <TickIcon width={14} height={12} strokeWidth={1.5} />}
      </CheckBox>
    </CustomPressable>
  );
}
