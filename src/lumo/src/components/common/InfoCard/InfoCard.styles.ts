import { StyleSheet, type ViewStyle } from 'react-native';

import { color } from '@/core/shape';

import { type ITheme, radiusStep, sizeSteps } from '../../../theme';

/** Spaces and border in steps of the theme, as a page sends them. */
export interface ICardBox {
  marginTop?: number | string;
  marginBottom?: number | string;
  marginStart?: number | string;
  marginEnd?: number | string;
  paddingTop?: number | string;
  paddingBottom?: number | string;
  paddingStart?: number | string;
  paddingEnd?: number | string;
  borderWidth?: number | string;
  borderRadius?: number | string;
  borderColor?: string;
  backgroundColor?: string;
}

const NO_SPACE = {
  marginTop: 0,
  marginBottom: 0,
  marginStart: 0,
  marginEnd: 0,
  paddingTop: 0,
  paddingBottom: 0,
  paddingStart: 0,
  paddingEnd: 0,
  borderWidth: 0,
} as const;

export const boxStyle = (theme: ITheme, box?: ICardBox | null): ViewStyle => ({
  ...sizeSteps(theme, box, NO_SPACE),
  borderRadius: radiusStep(theme, box?.borderRadius, 0),
  borderColor: color(box?.borderColor) ?? 'transparent',
  backgroundColor: color(box?.backgroundColor) ?? 'transparent',
});

export const generateStyles = (theme: ITheme, box?: ICardBox | null) =>
  StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', ...boxStyle(theme, box) },
    texts: { flex: 1, gap: theme.DLS.SIZE[0.5] },
  });
