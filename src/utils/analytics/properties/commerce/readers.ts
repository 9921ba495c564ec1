import get from 'es-toolkit/compat/get';

import type { Reader } from '../vocabulary';

/** The record that has a field at a path such as `product.pricing.actualPrice`. */
type Holding<Path extends string> = Path extends `${infer Field}.${infer Rest}`
  ? { readonly [Name in Field]?: Holding<Rest> | null }
  : { readonly [Name in Path]?: unknown };

/** A value inside a record that the feature hands on as it got it, mostly from the back end. */
export const at =
  <Path extends `${string}.${string}`>(path: Path, fallback?: unknown): Reader<Holding<Path>> =>
  (data) =>
    get(data, path, fallback);

/** What all of these readers need together. */
type DataOf<AnyReader> = [AnyReader] extends [(data: infer Data, ...rest: never) => unknown] ? Data & object : never;

/** The first value that isn't empty, else the last one. */
export const firstFilled =
  <Readers extends readonly Reader<never>[]>(...readers: Readers): Reader<DataOf<Readers[number]>> =>
  (data, dataLayer) =>
    readers.reduce<unknown>((found, read) => found || read(data as never, dataLayer), undefined);

export const either =
  <Data extends object>(read: Reader<Data>, whenFilled: string, whenEmpty: string): Reader<Data> =>
  (data, dataLayer) =>
    read(data, dataLayer) ? whenFilled : whenEmpty;
