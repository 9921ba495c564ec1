import { type ITheme, sizeStep } from '@/lumo/src/theme';

export interface IOuterMargins {
  /** A step of the theme's sizes. What is none, like a negative one, gives no room. */
  marginBottom: unknown;
  /** Set where the page leaves it to its widgets to keep clear of its sides. */
  ifApplyMarginHorizontal?: boolean;
}

/** The room that a widget takes around itself. */
export const outerMargins = (theme: ITheme, { marginBottom, ifApplyMarginHorizontal }: IOuterMargins) => ({
  marginHorizontal: ifApplyMarginHorizontal ? theme.DLS.SIZE[2] : 0,
  marginBottom: sizeStep(theme, marginBottom, 0),
});
