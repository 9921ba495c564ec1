import { mapValues } from 'es-toolkit';

export type FontWeight = 'light' | 'regular' | 'semiBold' | 'bold';
export type TypographyVariant = keyof typeof STANDARD_SIZES;

export interface ITextStyle {
  fontFamily: string;
  baseSize: number;
  fontSize: number;
  lineHeight: number;
  textInputLineHeight: number;
}

export interface IBrandTypography {
  BRAND_FONT_FAMILY: Record<FontWeight, string>;
  BRAND_LINE_HEIGHT_MULTIPLIER: number;
  BRAND_TEXT_INPUT_LINE_HEIGHT_MULTIPLIER: number;
}

export type VariantSizes = Record<TypographyVariant, readonly [FontWeight, number]>;

/** Face and size of each text style. */
export const STANDARD_SIZES = {
  'x-small': ['regular', 10],
  'tag-regular': ['regular', 12],
  'tag-bold': ['bold', 12],
  'cta-label-sm': ['semiBold', 14],
  'cta-label-lg': ['semiBold', 16],
  'body-base-light': ['light', 14],
  'body-base-regular': ['regular', 14],
  'body-base-bold': ['bold', 14],
  'subheading-light': ['light', 16],
  'subheading-regular': ['regular', 16],
  'subheading-bold': ['bold', 16],
  'heading-sm-regular': ['regular', 20],
  'heading-sm-bold': ['bold', 20],
  'heading-md-regular': ['regular', 24],
  'heading-md-bold': ['bold', 24],
  'heading-lg-regular': ['regular', 28],
  'heading-lg-bold': ['bold', 28],
  'heading-xl-regular': ['regular', 36],
  'heading-xl-bold': ['bold', 36],
  'heading-2xl-regular': ['regular', 42],
  'heading-2xl-bold': ['bold', 42],
  'heading-3xl-regular': ['regular', 50],
  'heading-3xl-bold': ['bold', 50],
} satisfies Record<string, readonly [FontWeight, number]>;

/** The same with calmer headings: semi-bold where others are bold, and a step smaller. */
export const RESTRAINED_SIZES: VariantSizes = {
  ...STANDARD_SIZES,
  'tag-bold': ['semiBold', 12],
  'cta-label-sm': ['semiBold', 12],
  'cta-label-lg': ['semiBold', 14],
  'body-base-bold': ['semiBold', 14],
  'subheading-bold': ['semiBold', 16],
  'heading-sm-bold': ['semiBold', 18],
  'heading-md-bold': ['semiBold', 22],
  'heading-lg-bold': ['semiBold', 26],
  'heading-xl-bold': ['semiBold', 36],
  'heading-2xl-bold': ['semiBold', 40],
  'heading-3xl-bold': ['semiBold', 48],
};

export function createVariants(brand: IBrandTypography, sizes: VariantSizes): Record<TypographyVariant, ITextStyle> {
  return mapValues(sizes, ([face, size]) => ({
    fontFamily: brand.BRAND_FONT_FAMILY[face],
    baseSize: size,
    fontSize: size,
    lineHeight: size * brand.BRAND_LINE_HEIGHT_MULTIPLIER,
    textInputLineHeight: size * brand.BRAND_TEXT_INPUT_LINE_HEIGHT_MULTIPLIER,
  }));
}
