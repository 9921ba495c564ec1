import * as v from 'valibot';

/** Reads what came from outside. A misfit is absent; nothing throws. */
export type Shape<T> = (input: unknown) => T | undefined;

/** What a shape gives when its input fits. */
export type Shaped<S extends Shape<unknown>> = Exclude<ReturnType<S>, undefined>;

type Loose<T> = T extends readonly (infer Item)[]
  ? readonly (Loose<Item> | null)[]
  : T extends (...args: never[]) => unknown
    ? T
    : T extends object
      ? { readonly [Key in keyof T]?: Loose<T[Key]> | null }
      : [T, string] extends [string, T]
        ? string | number
        : T;

/** What may be sent to a shape: its fields with their kinds, any of them left out. Samples `satisfies` it. */
export type Sent<S extends Shape<unknown>> = Loose<Shaped<S>>;

/** For a rule that the ready shapes can't say. The same object gives the same answer again, so nothing draws anew. */
export function shapeOf<T>(schema: v.GenericSchema<unknown, T | undefined>): Shape<T> {
  const answers = new WeakMap<object, T | undefined>();
  const read = (input: unknown) => {
    try {
      const { success, output } = v.safeParse(schema, input, { abortEarly: true });
      return success ? output : undefined;
    } catch {
      // A conversion that can't cope with its input has found a misfit too.
      return undefined;
    }
  };
  return (input) => {
    if (typeof input !== 'object' || input === null) return read(input);
    if (!answers.has(input)) answers.set(input, read(input));
    return answers.get(input);
  };
}

/** Makes something else of what fits. An answer of undefined is a misfit. */
export const converted = <T, Result>(shape: Shape<T>, convert: (value: T) => Result | undefined): Shape<Result> =>
  shapeOf<Result>(
    v.pipe(
      v.unknown(),
      v.transform((input) => {
        const value = shape(input);
        return value === undefined ? undefined : convert(value);
      }),
    ),
  );

/** The first of the shapes that fits. */
export const either =
  <const Shapes extends readonly Shape<unknown>[]>(...shapes: Shapes): Shape<Shaped<Shapes[number]>> =>
  (input) =>
    shapes.reduce<unknown>((found, shape) => found ?? shape(input), undefined) as Shaped<Shapes[number]> | undefined;
