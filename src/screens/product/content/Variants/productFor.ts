import { sum } from 'es-toolkit';

import type { IProductVariations, IWeightMapping } from './shape';

/** The product that has this option in place of the selected one of its type. */
export function productFor(
  { variants = [], weightMapping = [] }: IProductVariations,
  optionType: string,
  weight: number,
): IWeightMapping | 'ON_SHOW' | 'NONE' {
  const selection = new Map(
    variants.map((group) => [group.optionType, group.options.find(({ isSelected }) => isSelected)?.weight ?? 0]),
  );
  if (selection.get(optionType) === weight) return 'ON_SHOW';
  const total = sum([...selection.set(optionType, weight).values()]);
  return weightMapping.find((row) => row.weight === total) ?? 'NONE';
}
