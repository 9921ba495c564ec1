import type { CategoryColor, IColorScale, ThemeMode } from './types';

export const scale = (full: string, c400: string, c300: string, c200: string, c100: string): IColorScale => ({
  500: full,
  400: c400,
  300: c300,
  200: c200,
  100: c100,
});

/** Looks a category up in `scales`. Callers get a copy, so that none can change another's colours. */
export const categoryLookup =
  (scales: Record<string, IColorScale>, fallback: IColorScale): CategoryColor =>
  (category) => ({ ...(category && Object.hasOwn(scales, category) ? scales[category]! : fallback) });

/** A brand's category colours; an unknown category takes those of the first. */
export function categoryColors(tables: Record<ThemeMode, Record<string, IColorScale>>) {
  return (mode: ThemeMode): CategoryColor => {
    const scales = tables[mode === 'light' ? 'light' : 'dark'];
    return categoryLookup(scales, Object.values(scales)[0]!);
  };
}
