/*
 * Describes the data that three onboarding cards take, a language choice, a list of reminder
 * presets and a habit task, and derives their static types from the same shapes. ENDING is spread
 * into all three records, so the cards share the actions and the default for moving on.
 */
import {
  address,
  anyRecord,
  color,
  converted,
  count,
  either,
  filledList,
  filledText,
  flag,
  identifier,
  list,
  needed,
  openRecord,
  orElse,
  record,
  type Shaped,
  text,
  viewStyle,
} from '@/core/shape';

import { stepActions } from '../step';

const ENDING = {
  actions: stepActions,
  /** Whether the flow moves on after the actions. */
  nextStep: orElse(flag, true),
};

/** Its other fields go to the step's events. */
const language = openRecord({ label: needed(filledText), value: text, apiData: anyRecord });
export type ILanguage = Shaped<typeof language>;

export const languageSelection = record({ ...ENDING, title: text, options: needed(filledList(language)) });
export type ILanguageSelection = Shaped<typeof languageSelection>;

const preset = record({ value: needed(either(identifier, text)), label: needed(filledText) });
export type IPreset = Shaped<typeof preset>;

/**
 * A card with nothing to pick and nowhere to type is turned into undefined. One preset is enough
 * to keep it, and so is allowCustomInput with presetOptions falling back to [].
 */
export const setReminders = converted(
  record({
    ...ENDING,
    title: text,
    subtitle: text,
    presetOptions: orElse(list(preset), []),
    allowCustomInput: flag,
    getStartedCtaLabel: orElse(filledText, 'Submit'),
  }),
  (data) => (data.allowCustomInput || data.presetOptions.length > 0 ? data : undefined),
);
export type ISetReminders = Shaped<typeof setReminders>;

export const habitTaskCard = record({
  ...ENDING,
  title: record({ text }),
  description: record({ text }),
  maxLines: orElse(count, 2),
  image: address,
  button: record({ text: filledText, color, icon: address, backgroundColor: color, isDisabled: flag }),
  config: record({ container: viewStyle }),
  taskListDataNativeIds: record({ card: filledText, cta: filledText }),
});
export type IHabitTaskCard = Shaped<typeof habitTaskCard>;
