/*
 * Turns the theme and the server's settings into the colours and styles of a band of steps. The
 * colours are settled first: one of them is then picked for each step's label, and the inactive
 * one is handed back in as the colour of the lines. The marker's styles stand apart, since they
 * depend on the theme alone.
 */
import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';
import { textOf } from '@/lumo/src/utils/serverData';

import type { IProgressConfig, IProgressStep } from './types';

export type IStepColors = Record<'inactive' | 'active' | 'completed', string>;

/**
 * `||` and not `??`, so that an empty text falls back to the theme's colour as well.
 */
export const stepColors = ({ DLS: { COLOR } }: ITheme, config?: IProgressConfig | null): IStepColors => ({
  inactive: textOf(config?.inactiveStepTextColor) || COLOR.TEXT.DISABLED_TEXT,
  active: textOf(config?.activeStepTextColor) || COLOR.PRIMARY[500],
  completed: textOf(config?.completedStepTextColor) || COLOR.SUCCESS[500],
});

/**
 * A status that is missing or unknown counts as inactive, so that `colors` isn't asked for a key
 * it lacks.
 */
export const colorOfStep = (colors: IStepColors, { status }: IProgressStep): string =>
  status === 'active' || status === 'completed' ? colors[status] : colors.inactive;

interface Params {
  backgroundColor: string;
  lineColor: string;
  /** Of steps. */
  count: number;
}

/**
 * A line gets its step's share of the window less SIZE[9], but no negative width: in a window of
 * 360 with 4 steps that is 90 - SIZE[9].
 */
export const generateStyles = (
  { DLS: { BORDER_RADIUS, COLOR, SIZE }, DIMENSION: { window } }: ITheme,
  { backgroundColor, lineColor, count }: Params,
) =>
  StyleSheet.create({
    band: {
      width: window.width,
      padding: SIZE[2],
      borderBottomLeftRadius: SIZE[2],
      borderBottomRightRadius: SIZE[2],
      backgroundColor: backgroundColor || COLOR.SECONDARY[500],
    },
    row: { flexDirection: 'row' },
    markerCell: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    line: {
      // Where the window is wide or the steps are many, only what the cell has room for.
      flexShrink: 1,
      width: Math.max(0, window.width / count - SIZE[9]),
      height: SIZE[0.25],
      marginHorizontal: SIZE[0.5],
      backgroundColor: lineColor,
    },
    // Keeps its place, so that the markers at both ends stand over their labels.
    unseen: { backgroundColor: 'transparent' },
    label: { flex: 1, marginTop: SIZE[1], textAlign: 'center' },
    cta: {
      height: SIZE[6],
      marginTop: SIZE[2],
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
  });

/**
 * The animation is positioned absolutely and so takes no room: the marker's cell keeps its
 * measure, and the lines beside it don't move when the animation plays.
 */
export const generateMarkerStyles = ({ DLS: { BORDER_RADIUS, SIZE } }: ITheme) =>
  StyleSheet.create({
    place: { width: SIZE[3], height: SIZE[3], alignItems: 'center', justifyContent: 'center' },
    round: { borderRadius: BORDER_RADIUS[3] },
    icon: { width: SIZE[3], height: SIZE[3] },
    // Larger than its place, with the same middle.
    animation: { position: 'absolute', width: SIZE[6] + SIZE[0.5], height: SIZE[6] + SIZE[0.5] },
  });
