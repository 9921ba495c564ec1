import { mapValues, pickBy } from 'es-toolkit';

import type { BorderRadiusStep, ITheme, SizeStep } from './types';
import type { ITextStyle } from './typography';

/** Keys that come with server data may be missing, unknown or not even keys. These readers always give a value. */
function read<T>(table: Record<string, T>, key: unknown): T | undefined {
  return (typeof key === 'number' || typeof key === 'string') && Object.hasOwn(table, key) ? table[key] : undefined;
}

export const sizeStep = ({ DLS }: ITheme, key: unknown, fallback: SizeStep): number =>
  read(DLS.SIZE, key) ?? DLS.SIZE[fallback];

/**
 * Several sizes at once. `fallbacks` names them all, with the step of each that `given` leaves out. A size of 0 isn't
 * in the result: a `marginStart` of 0 would beat the `marginHorizontal` of a style laid over it.
 */
export function sizeSteps<Name extends string>(
  theme: ITheme,
  given: { readonly [K in NoInfer<Name>]?: unknown } | null | undefined,
  fallbacks: Record<Name, SizeStep>,
): Partial<Record<Name, number>> {
  const sizes = mapValues(fallbacks, (fallback, name) => sizeStep(theme, given?.[name], fallback));
  return pickBy(sizes, (size) => size !== 0);
}

export const radiusStep = ({ DLS }: ITheme, key: unknown, fallback: BorderRadiusStep): number =>
  read(DLS.BORDER_RADIUS, key) ?? DLS.BORDER_RADIUS[fallback];

export const textVariant = ({ DLS }: ITheme, name: unknown): ITextStyle =>
  read(DLS.TYPOGRAPHY.VARIANTS, name) ?? DLS.TYPOGRAPHY.VARIANTS['x-small'];
