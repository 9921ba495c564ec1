/*
 * Draws a row with a back button and, beside it, whatever the screen passes in. The bar only
 * reports the press through onBack; where it leads is up to the caller. AppLayoutLocal shows it
 * without a divider while a screen without a header is loading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import IconButton from '@/lumo/src/components/core/IconButton';
import { BackIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

interface IBackBarProps {
  onBack: () => void;
  hasDivider?: boolean;
  /** Stands beside the button. */
  children?: ReactNode;
}

/** For a screen that draws its own bar in the place of the frame's header. */
export function BackBar({ onBack, hasDivider = true, children }: IBackBarProps) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={[styles.bar, hasDivider && styles.divided]}>
      <IconButton accessibilityLabel="Back" onPress={() => onBack()}>
        <BackIcon size={24} />
      </IconButton>
      {children}
    </View>
  );
}

/**
 * The border is there in both cases and only its colour changes, so the bar's content doesn't
 * shift when the divider goes.
 */
const generateStyles = ({ DLS: { COLOR, SIZE, STROKE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      height: SIZE[7],
      paddingHorizontal: SIZE[0.75],
      borderBottomWidth: STROKE[2],
      borderBottomColor: 'transparent',
    },
    divided: { borderBottomColor: COLOR.DIVIDERS.LIGHT },
  });
