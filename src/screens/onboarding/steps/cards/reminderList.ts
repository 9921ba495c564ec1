import { compact } from 'es-toolkit';

import type { IPreset } from './shapes';

export type Reminder = IPreset['value'];

/** A preset that was unticked keeps its key, and with it its place in the list. */
export type ChosenPresets = Readonly<Record<string, IPreset | undefined>>;

export const isChosen = (chosen: ChosenPresets, { value }: IPreset): boolean =>
  Object.hasOwn(chosen, value) && !!chosen[value];

export const toggled = (chosen: ChosenPresets, preset: IPreset): ChosenPresets => ({
  ...chosen,
  [preset.value]: isChosen(chosen, preset) ? undefined : preset,
});

/** Whole numbers ascending, then the other presets as first ticked, then the customer's own. */
export const reminderList = (chosen: ChosenPresets, custom: string): Reminder[] =>
  compact([...Object.values(chosen).map((preset) => preset?.value), custom.trim()]);
