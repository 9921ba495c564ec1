import { isPlainObject } from 'es-toolkit';

/** What a page may send in the place of anything. */
export const WRONG = [null, true, -7, 'text', ['text'], { text: { text: 'text' } }];

/** Copies of `value`, each with one bit of it, at whatever depth, in place of which `wrong` stands. */
export function spoil(value: unknown, wrong: unknown): unknown[] {
  const isList = Array.isArray(value);
  const parts = isList || isPlainObject(value) ? Object.entries(value as object) : [];
  const copies = parts.flatMap(([key, part]) =>
    spoil(part, wrong).map((bad) => (isList ? value.with(Number(key), bad) : { ...(value as object), [key]: bad })),
  );
  return [wrong, ...copies];
}
