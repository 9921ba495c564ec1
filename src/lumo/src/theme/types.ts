import type { DLS_BORDER_RADIUS, DLS_SIZE, STROKE } from './sizes';
import type { IBrandTypography, ITextStyle, TypographyVariant } from './typography';

export type ThemeMode = 'light' | 'dark';

/** Five shades of one colour; 500 is the full colour, 100 its lightest tint. */
export type Shade = 500 | 400 | 300 | 200 | 100;
export type IColorScale = Record<Shade, string>;
export type CategoryColor = (category?: string | null) => IColorScale;

export interface IPalette {
  PRIMARY: IColorScale;
  SECONDARY: IColorScale;
  CATEGORY: CategoryColor;
  SUCCESS: IColorScale;
  WARNING: IColorScale;
  ERROR: IColorScale;
  PILLS: Record<
    | 'BACKGROUND_SELECTED'
    | 'BACKGROUND_UNSELECTED'
    | 'BACKGROUND_DISABLED'
    | 'TEXT_ICON_SELECTED'
    | 'TEXT_ICON_UNSELECTED'
    | 'TEXT_ICON_DISABLED',
    string
  >;
  BACKGROUND: IColorScale;
  TEXT: Record<'BRAND_TEXT' | 'PRIMARY_TEXT' | 'SECONDARY_TEXT' | 'DISABLED_TEXT' | 'YELLOW_TEXT', string>;
  NEUTRALS: Record<'BLACK' | 'WHITE' | 'TEXT_FIELD_STROKE', string>;
  DIVIDERS: Record<'DARK' | 'LIGHT', string>;
  RATING_STAR: Record<'LIGHT' | 'DARK', string>;
  TAG: Record<
    | 'HIGHLIGHTED_TAG_BACKGROUND'
    | 'HIGHLIGHTED_TAG_TEXT'
    | 'DISCOUNT_TAG_BACKGROUND'
    | 'DISCOUNT_TAG_TEXT'
    | 'DEFAULT_TAG_BACKGROUND'
    | 'DEFAULT_TAG_TEXT',
    string
  >;
}

export type SizeStep = keyof typeof DLS_SIZE;
export type StrokeStep = keyof typeof STROKE;
export type BorderRadiusStep = keyof typeof DLS_BORDER_RADIUS;

export type Breakpoint =
  | 'isDoubleXL'
  | 'isExtraSmall'
  | 'isLarge'
  | 'isMedium'
  | 'isSmall'
  | 'isXL'
  | 'tLarge'
  | 'tMedium'
  | 'tSmall'
  | 'tXL';

export interface ITheme {
  DLS: {
    TYPOGRAPHY: IBrandTypography & { VARIANTS: Record<TypographyVariant, ITextStyle> };
    /** Spacing. Steps are multiples of 8 layout units. */
    SIZE: Record<SizeStep, number>;
    STATIC_SIZE: Record<SizeStep, number>;
    /** Line widths. */
    STROKE: Record<StrokeStep, number>;
    BORDER_RADIUS: Record<BorderRadiusStep, number>;
    COLOR: IPalette;
  };
  DIMENSION: { window: { width: number; height: number } };
  BREAKPOINT: Record<Breakpoint, boolean>;
}
