import * as v from 'valibot';

import { converted, either, type Shape, shapeOf } from './shape';

const finite = v.pipe(v.number(), v.finite());

/** A number counts. */
export const text: Shape<string> = shapeOf(v.union([v.string(), v.pipe(finite, v.transform(String))]));

/** For a text that would leave an empty frame or hide a default when it is "". */
export const filledText: Shape<string> = converted(text, (value) => value || undefined);

/** A numeric text counts. */
export const number: Shape<number> = shapeOf(
  v.union([finite, v.pipe(v.string(), v.trim(), v.nonEmpty(), v.transform(Number), v.finite())]),
);

/** A time, a size or another amount above 0. */
export const amount: Shape<number> = converted(number, (value) => (value > 0 ? value : undefined));

/** A whole number from 0, such as `numberOfLines` or a place in a list. */
export const count: Shape<number> = converted(number, (value) =>
  Number.isInteger(value) && value >= 0 ? value : undefined,
);

/** Phones can't read "2026-12-27 10:00", and a date alone would be midnight in London. */
const readTime = (time: string): Date =>
  new Date(time.replace(/^\d{4}-\d\d-\d\d$/, '$&T00:00').replace(/^(\d{4}-\d\d-\d\d) (\S+)$/, '$1T$2'));

/** A time in ISO form. It comes as a text, in milliseconds, or in seconds, which stay below this for 3000 years. */
export const isoTime: Shape<string> = converted(either(number, filledText), (time) => {
  if (typeof time === 'string') return readTime(time).toISOString();
  return time > 0 ? new Date(time < 100_000_000_000 ? time * 1000 : time).toISOString() : undefined;
});

export const flag: Shape<boolean> = shapeOf(v.boolean());

const SWITCHES: Readonly<Record<string, boolean>> = { true: true, 1: true, false: false, 0: false };

/** A flag that may come as a text, as links and web pages send it. */
export const toggle: Shape<boolean> = either(
  flag,
  converted(text, (word) => (Object.hasOwn(SWITCHES, word) ? SWITCHES[word] : undefined)),
);

/** Of a picture, a video or a page. What is no whole address would leave an empty frame. */
export const address: Shape<string> = shapeOf(v.pipe(v.string(), v.trim(), v.regex(/^[a-z]+:/i)));

/** An id that goes back to the back end as it came, text or number. */
export const identifier: Shape<string | number> = shapeOf(v.union([v.pipe(v.string(), v.nonEmpty()), finite]));

export const oneOf = <const Options extends readonly (string | number)[]>(options: Options): Shape<Options[number]> =>
  shapeOf(v.picklist(options));

/** A route parameter that a screen hands to the next. A link can put a text in its place. */
export const callback = <Callback extends (...args: never[]) => unknown>(): Shape<Callback> =>
  shapeOf(v.custom<Callback>((input) => typeof input === 'function'));

/** For what only travels on, or is read through another shape later. */
export const anything: Shape<NonNullable<unknown>> = (input) => input ?? undefined;
