import type { DimensionValue } from 'react-native';

import { pxToNumber } from '@/core/layout/pxToNumber';

import { mappedSizesInNumber } from '../../../theme';

/** A number is a size of the theme; a page sends "46px", "55%" or "auto". What is none of them fits the label. */
export function chipSize(size: unknown): DimensionValue {
  if (typeof size === 'number') return size || 'auto';
  const [, percentage] = /^([\d.]+)%\s*$/.exec(String(size)) ?? [];
  return percentage ? `${Number(percentage)}%` : mappedSizesInNumber(pxToNumber(size)) || 'auto';
}
