/*
 * Lets style factories written for `ICoreTheme` run on the app's own theme. `toCoreTheme` maps one
 * shape to the other, and the hook hands the result to the factory and returns it next to the
 * styles.
 */
import { useThemedStyleSheet } from '../../../hooks';
import type { IColorScale, ITheme } from '../../../theme';

/** The theme in force, in the shape that the core library gives it. */
export interface ICoreTheme {
  SIZE: ITheme['DLS']['SIZE'];
  WINDOW_DIMENSIONS: ITheme['DIMENSION']['window'];
  COLORS: {
    TYPOGRAPHY: Record<'PRIMARY' | 'SECONDARY' | 'DISABLED' | 'INVERSE' | 'BRAND_PRIMARY', string>;
    DIVIDERS: { PRIMARY: string };
    BACKGROUND: { SURFACE: IColorScale };
    SUCCESS: IColorScale;
    WARNING: IColorScale;
    /**
     * A function, not a scale: call it with a name to get the colours.
     */
    BRAND: (name: 'primary' | 'secondary') => IColorScale;
  };
}

/**
 * Stands at module level, so the hook below passes the same function at each render. It only
 * regroups values of the app's theme and brings in no colours of its own.
 */
const toCoreTheme = ({ DLS: { COLOR, SIZE }, DIMENSION }: ITheme): ICoreTheme => ({
  SIZE,
  WINDOW_DIMENSIONS: DIMENSION.window,
  COLORS: {
    TYPOGRAPHY: {
      PRIMARY: COLOR.TEXT.PRIMARY_TEXT,
      SECONDARY: COLOR.TEXT.SECONDARY_TEXT,
      DISABLED: COLOR.TEXT.DISABLED_TEXT,
      INVERSE: COLOR.NEUTRALS.WHITE,
      BRAND_PRIMARY: COLOR.TEXT.BRAND_TEXT,
    },
    DIVIDERS: { PRIMARY: COLOR.DIVIDERS.LIGHT },
    BACKGROUND: { SURFACE: COLOR.BACKGROUND },
    SUCCESS: COLOR.SUCCESS,
    WARNING: COLOR.WARNING,
    // Anything but 'secondary' gives the primary scale.
    BRAND: (name) => (name === 'secondary' ? COLOR.SECONDARY : COLOR.PRIMARY),
  },
});

/** [styles, theme]: as `useThemedStyleSheet`, for factories that read the core library's theme. */
export function useThemedStyles<Styles>(generateStyles: (theme: ICoreTheme) => Styles): [Styles, ICoreTheme];
/**
 * A factory that takes parameters must be given them here; the form above is for factories that
 * read the theme alone.
 */
export function useThemedStyles<Styles, Params>(
  generateStyles: (theme: ICoreTheme, params: Params) => Styles,
  params: Params,
): [Styles, ICoreTheme];
export function useThemedStyles(generateStyles: (theme: ICoreTheme, params?: unknown) => unknown, params?: unknown) {
  // The mapping is itself passed as if it were a style factory, so the core theme comes from the
  // theme in force. The caller's factory then runs at each render, which lets `params` differ from
  // one render to the next.
  const theme = useThemedStyleSheet(toCoreTheme);
  return [generateStyles(theme, params), theme];
}
