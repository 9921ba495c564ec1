import { isPlainObject } from 'es-toolkit';

export type Fields = Readonly<Record<string, unknown>>;

/** All records of an answer with the field, however deep they lie. */
export function withField(field: string, value: unknown): Fields[] {
  if (Array.isArray(value)) return value.flatMap((item) => withField(field, item));
  if (!isPlainObject(value)) return [];
  return [...(field in value ? [value] : []), ...Object.values(value).flatMap((item) => withField(field, item))];
}
