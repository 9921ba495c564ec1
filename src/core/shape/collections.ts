import { isNotNil, isPlainObject, mapValues, pickBy } from 'es-toolkit';
import * as v from 'valibot';

import { converted, type Shape, type Shaped, shapeOf } from './shape';

type Fields = Readonly<Record<string, unknown>>;
type FieldShapes = Readonly<Record<string, Shape<unknown>>>;
type Needed<T> = Shape<T> & { readonly isNeeded: true };

type NeededKeys<Shapes> = { [Key in keyof Shapes]: Shapes[Key] extends Needed<unknown> ? Key : never }[keyof Shapes];
type Flat<T> = { [Key in keyof T]: T[Key] };
type RecordOf<Shapes extends FieldShapes> = Flat<
  { readonly [Key in NeededKeys<Shapes>]: Shaped<Shapes[Key]> } & {
    readonly [Key in Exclude<keyof Shapes, NeededKeys<Shapes>>]?: Shaped<Shapes[Key]>;
  }
>;

/** `fields` lets another record build on this one: `record({ ...product.fields, badge: text })`. */
export type RecordShape<Shapes extends FieldShapes> = Shape<RecordOf<Shapes>> & { readonly fields: Shapes };

const plainRecord = v.custom<Fields>(isPlainObject);
const withoutAbsent = (fields: Fields) => pickBy(fields, (value) => value !== undefined);

/** A field without which its record is a misfit. */
export const needed = <T>(shape: Shape<T>): Needed<T> =>
  Object.assign((input: unknown) => shape(input), { isNeeded: true as const });

/** A field that is always there: `orElse(list(text), [])`. */
export const orElse = <T>(shape: Shape<T>, fallback: NoInfer<T>): Needed<T> =>
  needed((input) => shape(input) ?? fallback);

/** Bad items are dropped. */
export const list = <T>(item: Shape<T>): Shape<readonly T[]> =>
  shapeOf(
    v.pipe(
      v.array(v.unknown()),
      v.transform((items) => items.map((input) => item(input)).filter(isNotNil)),
    ),
  );

/** For an answer that is a failure without its list. Null stands for an empty one. */
export function listOrNull<T>(item: Shape<T>): Shape<readonly T[]> {
  const read = list(item);
  return (input) => read(input === null ? [] : input);
}

/** For a list that would leave an empty frame when none of its items fits. */
export const filledList = <T>(item: Shape<T>): Shape<readonly T[]> =>
  converted(list(item), (items) => (items.length > 0 ? items : undefined));

/** A record whose keys the back end chooses. Bad entries are dropped. */
export const table = <T>(entry: Shape<T>): Shape<Readonly<Record<string, T>>> =>
  shapeOf(
    v.pipe(
      plainRecord,
      v.transform((entries) => withoutAbsent(mapValues(entries, (input) => entry(input))) as Record<string, T>),
    ),
  );

/** Any record, as it is: for one that only travels on to an action or an event. */
export const anyRecord: Shape<Fields> = shapeOf(plainRecord);

function recordShape<Shapes extends FieldShapes>(fields: Shapes, keepsOthers: boolean): RecordShape<Shapes> {
  const neededKeys = Object.keys(fields).filter((key) => 'isNeeded' in fields[key]!);
  const read = (input: Fields) =>
    withoutAbsent({
      ...(keepsOthers && input),
      ...mapValues(fields as FieldShapes, (shape, key) => shape(input[key])),
    });
  const schema = v.pipe(
    plainRecord,
    v.transform(read),
    v.check((found) => neededKeys.every((key) => key in found)),
  );
  return Object.assign(shapeOf(schema) as Shape<RecordOf<Shapes>>, { fields });
}

/** Holds the named fields alone. */
export const record = <Shapes extends FieldShapes>(fields: Shapes): RecordShape<Shapes> => recordShape(fields, false);

/**
 * Keeps its other fields, for a record that travels on to an action, an event or the back end. Its type doesn't name
 * them, so no view can read one unchecked; never spread it into a view.
 */
export const openRecord = <Shapes extends FieldShapes>(fields: Shapes): RecordShape<Shapes> =>
  recordShape(fields, true);

/** A record that is also a misfit unless `fits` says yes: for a widget that may have nothing to show. */
export const provided = <Shapes extends FieldShapes>(
  shape: RecordShape<Shapes>,
  fits: (found: RecordOf<Shapes>) => boolean,
): RecordShape<Shapes> =>
  Object.assign(
    converted(shape, (found) => (fits(found) ? found : undefined)),
    { fields: shape.fields },
  );
