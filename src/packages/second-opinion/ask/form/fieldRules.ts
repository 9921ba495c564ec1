import { text } from '@/core/shape';

import type { IFormField } from '../../shell/data/formShapes';

export type IFormValues = Readonly<Record<string, unknown>>;

function fitsPattern(value: string, pattern: string): boolean {
  try {
    return new RegExp(pattern).test(value);
  } catch {
    // Nobody could ever get past a pattern that isn't one.
    return true;
  }
}

/** What to tell the customer about an entry, if anything. */
export function faultOf({ rules }: IFormField, entry: string): string | undefined {
  const value = entry.trim();
  if (!value) return rules?.required;
  return rules?.pattern && !fitsPattern(value, rules.pattern) ? 'Please check this entry' : undefined;
}

/** A field holds a text. A choice that isn't on offer would look like none, and yet be sent. */
export function firstEntryOf({ name, type, options = [] }: IFormField, defaultValues: IFormValues): string {
  const given = text(defaultValues[name]) ?? '';
  return type !== 'select' || options.some(({ value }) => value === given) ? given : '';
}

/** `entries` are in the order of `fields`. Default values without a field stay, as the id of what is edited. */
export const valuesOf = (fields: readonly IFormField[], entries: readonly string[], defaultValues: IFormValues) => ({
  ...defaultValues,
  ...Object.fromEntries(fields.map(({ name }, place) => [name, entries[place]?.trim() ?? ''])),
});
