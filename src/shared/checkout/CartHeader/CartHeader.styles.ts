import { StyleSheet } from 'react-native';

import type { ITheme, SizeStep } from '@/lumo/src/theme';

const WIDTHS: Readonly<Partial<Record<number, SizeStep>>> = { 1: 34, 2: 16, 3: 10, 4: 7 };

/** Nothing for more steps than four: each is then as wide as its title. */
export function progressItemIWidthMapper(headerItemsLength: number, { DLS: { SIZE } }: ITheme): number | undefined {
  const step = WIDTHS[headerItemsLength];
  return step && SIZE[step];
}

export const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: SIZE[2],
      padding: SIZE[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    items: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  });

export function generateHeaderItemsStypes(theme: ITheme, { currentIndex = 0, activeIndex = 0, headerItemsLength = 3 }) {
  const { BORDER_RADIUS, COLOR, SIZE } = theme.DLS;
  const [isFirst, isLast] = [currentIndex === 0, currentIndex === headerItemsLength - 1];
  const isReached = currentIndex <= activeIndex;
  const color = COLOR.CATEGORY('hair')[400];
  const point = SIZE[1];
  // A box without content whose borders meet in a point.
  const wedge = { borderTopWidth: SIZE[1.5], borderBottomWidth: SIZE[1.5], borderLeftWidth: point };
  return StyleSheet.create({
    item: {
      flexShrink: 1,
      justifyContent: 'center',
      width: progressItemIWidthMapper(headerItemsLength, theme),
      height: SIZE[3],
      // Room for the tip, which reaches into the next notch.
      marginRight: isLast ? 0 : point + SIZE[0.25],
    },
    arrow: {
      ...StyleSheet.absoluteFill,
      left: isFirst ? 0 : -point,
      right: isLast ? 0 : -point,
      flexDirection: 'row',
      opacity: isReached ? 1 : 0.15,
    },
    notch: { ...wedge, borderTopColor: color, borderBottomColor: color, borderLeftColor: 'transparent' },
    band: {
      flex: 1,
      backgroundColor: color,
      ...(isFirst && { borderTopLeftRadius: BORDER_RADIUS[0.5], borderBottomLeftRadius: BORDER_RADIUS[0.5] }),
      ...(isLast && { borderTopRightRadius: BORDER_RADIUS[0.5], borderBottomRightRadius: BORDER_RADIUS[0.5] }),
    },
    tip: { ...wedge, borderTopColor: 'transparent', borderBottomColor: 'transparent', borderLeftColor: color },
    title: {
      paddingHorizontal: SIZE[0.25],
      textAlign: 'center',
      color: isReached ? COLOR.NEUTRALS.WHITE : COLOR.TEXT.PRIMARY_TEXT,
    },
  });
}
