import { count, filledText, flag, identifier, number, record, text, viewStyle } from '@/core/shape';
import { ctaAction } from '@/widgets/ctaAction';

export const toggleSwitch = record({
  index: number,
  id: identifier,
  /** In milliseconds. */
  toggleDuration: count,
  /** Not whether it is on: true makes it ignore presses. */
  toggleSwitchState: flag,
  /** Shows it off, whatever else is said. */
  disableToggleSwitch: flag,
  isEnable: flag,
  showCheckBox: flag,
  /** Stands beside it. */
  reminderText: text,
  reminderProps: record({ startText: record({ title: text }) }),
  /** The track and the knob. */
  config: record({ outerContainer: viewStyle, innerContainer: viewStyle }),
  nativeId: filledText,
  ...ctaAction.fields,
  firstAction: ctaAction,
  secondAction: ctaAction,
});
