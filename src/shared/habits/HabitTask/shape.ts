import {
  address,
  amount,
  color,
  filledText,
  flag,
  identifier,
  needed,
  oneOf,
  record,
  type Shaped,
  text,
} from '@/core/shape';
import { reminderRow } from '@/shared/habits/ReminderText';
import { toggleSwitch } from '@/shared/habits/ToggleSwitch';
import { ctaAction } from '@/widgets/ctaAction';

import { EState } from './EState';

const colouredText = record({ text, color });

export const habitTask = record({
  id: identifier,
  /** "REWARD" in any case, or "UPLOAD". */
  type: text,
  status: oneOf(Object.values(EState)),
  title: colouredText,
  description: colouredText,
  image: address,
  bgColor: color,
  button: record({ text, icon: address }),
  /** Takes the button's place when the task is finished. */
  success: record({ text, icon: address, bgColor: color }),
  /** The underlined text. It never finishes the task. */
  link: record({ text: needed(filledText), ...ctaAction.fields }),
  /** What is left of a count-down that was started earlier, in milliseconds. */
  timer: amount,
  firstAction: ctaAction,
  secondAction: ctaAction,
  reminder: reminderRow,
  toggleSwitch,
  /** Whether the reminder is on. */
  toggleSwitchState: record({ enable: flag }),
});

export type HabitTask = Shaped<typeof habitTask>;
