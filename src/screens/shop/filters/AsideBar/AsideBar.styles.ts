/*
 * Builds the aside bar's styles from the theme and describes the overrides that `AsideBar` lays
 * over them.
 */
import { StyleSheet } from 'react-native';

import { record, textStyle, viewStyle } from '@/core/shape';
import type { ITheme } from '@/lumo/src/theme';

/** What a page may lay over the bar's own styles. */
export const asideBarStyles = record({
  outerContainerStyles: viewStyle,
  innerContainerStyles: viewStyle,
  itemContainerStyles: viewStyle,
  textStyles: textStyle,
});

/**
 * `bar` sets the border's colour but no width; `vertical` or `horizontal` then adds a single edge,
 * the end one or the bottom one. The box has its border at all times, so selecting an item changes
 * a colour and doesn't shift the layout.
 */
export const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    bar: { flexGrow: 0, flexShrink: 0, borderColor: COLOR.DIVIDERS.LIGHT, backgroundColor: COLOR.BACKGROUND[500] },
    vertical: { width: SIZE[10], borderEndWidth: STROKE[2] },
    horizontal: { height: SIZE[21], borderBottomWidth: STROKE[2] },
    items: { alignItems: 'center', paddingVertical: SIZE[0.5] },
    item: { width: SIZE[9.5], alignItems: 'center', gap: SIZE[0.5], paddingVertical: SIZE[1] },
    box: {
      width: SIZE[7],
      height: SIZE[7],
      overflow: 'hidden',
      borderRadius: BORDER_RADIUS[1],
      borderWidth: STROKE[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
    },
    filledBox: { backgroundColor: COLOR.BACKGROUND[100] },
    selectedBox: { borderColor: COLOR.PRIMARY[500] },
    icon: { width: '100%', height: '100%' },
    label: { alignSelf: 'stretch', textAlign: 'center' },
    selectedLabel: { color: COLOR.TEXT.BRAND_TEXT },
  });
