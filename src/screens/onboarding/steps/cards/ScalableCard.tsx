/*
 * Draws the bordered white card that the step cards share, with the theme deciding its spacing,
 * border and colours.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** A card that is as wide as its place and grows with its content. */
export function ScalableCard({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(getCardStyles);
  return <View style={styles.card}>{children}</View>;
}

/**
 * Exported so that a card needing its own props on the outer view, such as the task card, can look
 * the same.
 */
export const getCardStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    card: {
      width: '100%',
      gap: SIZE[2],
      padding: SIZE[2],
      borderWidth: STROKE[2],
      borderRadius: BORDER_RADIUS[2],
      borderColor: COLOR.DIVIDERS.LIGHT,
      backgroundColor: COLOR.NEUTRALS.WHITE,
    },
  });
