/*
 * Draws a coloured box of fixed size around its children, with two triangles beneath it that form
 * the notched tail. The triangles are empty views whose shape comes from their borders alone, so
 * their colour is a border colour and not a background.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';

export interface IBonusItemProps {
  children?: ReactNode;
  /**
   * A new ribbon colour takes three entries: backgroundColor on container and borderTopColor on
   * both triangles.
   */
  config?: Partial<Record<'container' | 'triangle' | 'leftTriangle' | 'rightTriangle', StyleProp<ViewStyle>>>;
}

/**
 * OfferItem keeps this width free beside its amount, and each tail point takes half of it, 20.
 */
export const RIBBON_WIDTH = 40;

/** A ribbon that ends in two points, like a bookmark. */
export function BonusItem({ children, config }: IBonusItemProps) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <View>
      <View style={[styles.container, config?.container]}>{children}</View>
      <View style={[styles.tail, config?.triangle]}>
        <View style={[styles.leftPoint, config?.leftTriangle]} />
        <View style={[styles.rightPoint, config?.rightTriangle]} />
      </View>
    </View>
  );
}

function getStyles({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) {
  const clear = convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0);
  // In a box of no size the top border meets one clear side border along a diagonal, which leaves
  // a right-angled triangle SIZE[1] high with its tip at the ribbon's outer edge.
  const point = { width: 0, height: 0, borderTopWidth: SIZE[1], borderTopColor: COLOR.PRIMARY[500] };
  return StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      width: RIBBON_WIDTH,
      height: 48,
      borderTopLeftRadius: BORDER_RADIUS[1],
      borderTopRightRadius: BORDER_RADIUS[1],
      backgroundColor: COLOR.PRIMARY[500],
    },
    tail: { flexDirection: 'row' },
    leftPoint: { ...point, borderRightWidth: RIBBON_WIDTH / 2, borderRightColor: clear },
    rightPoint: { ...point, borderLeftWidth: RIBBON_WIDTH / 2, borderLeftColor: clear },
  });
}
