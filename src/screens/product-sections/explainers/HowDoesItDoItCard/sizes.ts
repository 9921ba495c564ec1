import { mappedSizes } from '@/lumo/src/theme';

export const getImageSize = (size?: string) =>
  size === 'LARGE' ? { height: 80, width: 80 } : { height: 40, width: 40 };

const FONT_SIZES = new Map([
  ['MEDIUM', 18],
  ['LARGE', 20],
]);

export const getFontSize = (fontSize: string): string => mappedSizes(FONT_SIZES.get(fontSize) ?? 16);
