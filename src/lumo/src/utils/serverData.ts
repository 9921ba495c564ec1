import { isPlainObject } from 'es-toolkit';

/* A page may send anything. These readers give what a view can draw, and nothing for the rest. */

export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

export function recordsOf<T extends object>(list: readonly (T | null)[] | null | undefined): readonly T[] {
  return Array.isArray(list) ? list.filter(isPlainObject) : [];
}
