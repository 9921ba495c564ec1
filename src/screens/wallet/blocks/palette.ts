import type { ITheme } from '@/lumo/src/theme';

export interface IThemePallets {
  textColor?: string;
  backgroundColorLight?: string;
  backgroundColor?: string;
}

/** The page's own colours, and the brand's where it names none. */
export const paletteOf = ({ DLS: { COLOR } }: ITheme, given?: IThemePallets): Required<IThemePallets> => ({
  textColor: given?.textColor ?? COLOR.TEXT.BRAND_TEXT,
  backgroundColorLight: given?.backgroundColorLight ?? COLOR.PRIMARY[100],
  backgroundColor: given?.backgroundColor ?? COLOR.PRIMARY[500],
});
