import { isPlainObject, mapValues, pick, pickBy } from 'es-toolkit';

import { categoryLookup, scale } from '../category';
import type { CategoryColor, IColorScale } from '../types';

const FALLBACK = scale('#4A90DA', '#6EA6E1', '#92BCE9', '#B7D3F0', '#EDF4FB');

/** Category colours as the app configuration sends them. */
export type ConfiguredCategoryColors = Record<string, Partial<IColorScale> | null | undefined>;

/** The category colours of the app configuration, in place of the brand's own. */
export function getDLSCategoryColors(categoryColors?: ConfiguredCategoryColors | null): {
  lightCategoryThemeFn: CategoryColor;
} {
  const records = pickBy(categoryColors ?? {}, isPlainObject) as Record<string, IColorScale>;
  const scales = mapValues(records, (shades) => pick(shades, [500, 400, 300, 200, 100]));
  return { lightCategoryThemeFn: categoryLookup(scales, FALLBACK) };
}
