import get from 'es-toolkit/compat/get';

import type { IAnalyticsDataLayer } from '../hub/types';
import type { Properties, PropertyBuilder } from './types';

/** Finds the value of one property. Where it finds none, the event goes without that property. */
export type Reader<Data extends object = object> = (data: Data, dataLayer: IAnalyticsDataLayer) => unknown;

/** What a feature has to hand in, so that every reader finds its field. */
type DataOf<Readers> = Readers[keyof Readers] extends (data: infer Data, dataLayer: IAnalyticsDataLayer) => unknown
  ? { [Field in keyof Data]: Data[Field] }
  : never;

/** Makes a builder of the properties' names and where their values come from. */
export const properties =
  <Readers extends Record<string, Reader<never>>>(readers: Readers): PropertyBuilder<DataOf<Readers> & object> =>
  (data, dataLayer) => {
    const found: Properties = {};
    for (const [name, read] of Object.entries(readers)) {
      const value = read(data as never, dataLayer);
      if (value !== undefined) found[name] = value;
    }
    return found;
  };

// A value goes to the reports as it is, null included; the fallback stands in for a missing field only.
// The kinds bind the features that hand the fields in.
const field =
  <Value>() =>
  <Name extends string>(name: Name, fallback?: Value): Reader<{ readonly [Field in Name]?: Value | null }> =>
  (data) =>
    data[name] === undefined ? fallback : data[name];

export const text = field<string>();
/** The back end writes some numbers as text. */
export const number = field<number | string>();
export const flag = field<boolean>();
export const texts = field<readonly string[]>();
export const anything = field<unknown>();

type ContextField = keyof IAnalyticsDataLayer;

/** A value of the data layer, such as `user.email`. */
export const context =
  (path: ContextField | `${ContextField}.${string}`, fallback?: unknown): Reader =>
  (_, dataLayer) =>
    get(dataLayer, path, fallback);

/** The fallback stands in for every empty value: null, false, 0 and '' too. */
export const orElse =
  <Data extends object>(read: Reader<Data>, fallback: unknown): Reader<Data> =>
  (data, dataLayer) =>
    read(data, dataLayer) || fallback;
