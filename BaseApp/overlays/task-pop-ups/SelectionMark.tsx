/*
 * Gives the options of lists and grids their common look: a checkbox or radio button, and a frame
 * whose colours follow the choice.
 */
import { CheckBoxWithTick } from '@/lumo/src/components/common/CheckBoxWithTick';
import PlainRadioButton from '@/lumo/src/components/common/PlainRadioButton';
import { type ITheme, useTheme } from '@/lumo/src/theme';

/** The row or the card around it takes the press. */
export function SelectionMark({ isChosen, multiSelect }: { isChosen: boolean; multiSelect: boolean }) {
  const { PRIMARY, TEXT } = useTheme().DLS.COLOR;
  if (multiSelect) return <CheckBoxWithTick isChecked={isChosen} uncheckedBorderColor={TEXT.DISABLED_TEXT} />;
  const radioButtonOuterCircle = { opacity: 1, borderColor: isChosen ? PRIMARY[500] : TEXT.DISABLED_TEXT };
  return <PlainRadioButton isChecked={isChosen} config={{ radioButtonOuterCircle }} />;
}

/**
 * Returns a plain object for callers to spread into their own styles. The border keeps its width
 * in both states, so choosing an option doesn't shift the layout.
 */
export const optionFrame = ({ DLS: { BORDER_RADIUS, COLOR, STROKE } }: ITheme, isChosen: boolean) => ({
  borderWidth: STROKE[2],
  borderRadius: BORDER_RADIUS[1],
  borderColor: isChosen ? COLOR.PRIMARY[500] : COLOR.DIVIDERS.LIGHT,
  backgroundColor: isChosen ? COLOR.PRIMARY[100] : COLOR.NEUTRALS.WHITE,
});
