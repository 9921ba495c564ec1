import { isPlainObject } from 'es-toolkit';

/* A page may send anything. These readers give what a view can draw, and nothing for the rest. */

export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

/** Of a picture, a video or a page. Nothing for what is no whole address: it would leave an empty frame. */
export function addressOf(value: unknown): string {
  const text = textOf(value);
  return /^[a-z]+:/i.test(text) ? text : '';
}

/** Numbers may come as texts. Nothing for what is none. */
export function numberOf(value: unknown): number | undefined {
  const number = textOf(value).trim() ? Number(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** A time, a size or another amount above 0. */
export function amountOf(value: unknown, fallback: number): number {
  const amount = numberOf(value) ?? 0;
  return amount > 0 ? amount : fallback;
}

export const recordOf = <T extends object>(value: T | null | undefined): T | undefined =>
  isPlainObject(value) ? value : undefined;

export function recordsOf<T extends object>(list: readonly (T | null)[] | null | undefined): readonly T[] {
  return Array.isArray(list) ? list.filter(isPlainObject) : [];
}

/** The texts of a list that hold something. */
export const textsOf = (list: unknown): readonly string[] =>
  Array.isArray(list) ? list.map(textOf).filter(Boolean) : [];
