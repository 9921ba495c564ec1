/*
 * Builds the styles of a section from the theme and a config in which each value may be absent.
 * Spaces given in pixels are divided by four and looked up as steps of the theme's sizes. The
 * category affects just the button's colour.
 */
import { clamp } from 'es-toolkit';
import { StyleSheet } from 'react-native';

import { pxToNumber } from '@/core/layout/pxToNumber';

import { type ITheme, sizeStep } from '../../../theme';
import type { ISectionConfig } from './shape';

/** 12 or "12px". */
type Pixels = number | string;

const MAX_SPACE = 67;
/**
 * Limits numbers to 0 through 67 and passes strings on as they are. Null and undefined pass too,
 * so the `??` of the caller can put in its default.
 */
const keptWithin = (space?: Pixels | null) => (typeof space === 'number' ? clamp(space, 0, MAX_SPACE) : space);

/** Pages count in quarters of a step. */
const sizeOf = (theme: ITheme, space: Pixels) => sizeStep(theme, pxToNumber(space) / 4, 0);

/** Of the names that `config.title` may hold. */
export const getSectionTitleSize = (name?: string): number => (name === 'SMALL' ? 9 : 12);

interface Params {
  config?: ISectionConfig | null;
  category?: string | null;
}

/**
 * A missing `topMargin` counts as 20, which is step 5, while an explicit 0 stays 0. A margin of
 * 100 is cut to 67, step 16.75. `topPadding` has no such limit.
 */
export function generateStyles(theme: ITheme, { config, category }: Params) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  return StyleSheet.create({
    container: {
      width: '100%',
      marginTop: sizeOf(theme, keptWithin(config?.topMargin) ?? 20),
      paddingTop: sizeOf(theme, config?.topPadding ?? 0),
      backgroundColor: config?.backgroundColor || 'transparent',
    },
    header: {
      gap: SIZE[0.5],
      paddingHorizontal: SIZE[2],
      marginBottom: sizeOf(theme, keptWithin(config?.titleBottomMargin) ?? 5),
    },
    titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    leadingImage: { width: SIZE[2], height: SIZE[2], marginEnd: SIZE[1] },
    title: { flex: 1 },
    trailingLabel: { marginStart: SIZE[1] },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[1],
      marginStart: SIZE[2],
      paddingHorizontal: SIZE[1],
      paddingVertical: SIZE[0.75],
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: category ? COLOR.CATEGORY(category)[400] : COLOR.ERROR[500],
    },
  });
}
