import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import SwipeButton from 'rn-swipe-button';

import { useThemedStyleSheet } from '../../../hooks';
import { type ITheme, useTheme } from '../../../theme';
import Chevron from '../Chevron';

export interface ISwipeRailProps {
  title: string;
  /** How far the thumb must travel, in per cent of the rail. */
  threshold?: number;
  /** Of the rail; black unless given. */
  color?: string;
  /** Without it the rail has no border. */
  borderColor?: string;
  thumbColor?: string;
  thumbBorderColor?: string;
  titleStyle?: TextStyle;
  /** Like `Thumb`, it has to stay the same during a drag. */
  thumbStyle?: ViewStyle;
  disabled?: boolean;
  /** How long the thumb rests at the end of the rail, in milliseconds. */
  resetDelay?: number;
  /** Drawn in the thumb, in the place of an arrow. */
  Thumb?: () => ReactElement;
  onSwiped: () => void;
}

const THUMB = {};
const TURNED = { transform: [{ rotate: '90deg' }] };

// A browser always claims a screen reader, with which every touch counts as a swipe.
const screenReaderEnabled = Platform.OS === 'web' ? false : undefined;

function generateStyles({ DLS: { TYPOGRAPHY } }: ITheme) {
  const { fontFamily, fontSize, lineHeight } = TYPOGRAPHY.VARIANTS['subheading-bold'];
  return StyleSheet.create({
    rail: { margin: 0, borderWidth: 0 },
    borderedRail: { margin: 0 },
    title: { fontFamily, fontSize, lineHeight },
  });
}

function Arrow() {
  return (
    <View style={TURNED}>
      <Chevron width={17} height={15} strokeWidth={2} color={useTheme().DLS.COLOR.PRIMARY[500]} />
    </View>
  );
}

/** Confirms by a swipe, and returns to its start. With a screen reader it is a plain button. */
export function SwipeRail(props: ISwipeRailProps) {
  const { title, threshold = 50, disabled = false, resetDelay = 0, Thumb = Arrow, onSwiped } = props;
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK, WHITE } = useTheme().DLS.COLOR.NEUTRALS;
  const { color = BLACK, borderColor, thumbColor = WHITE, thumbBorderColor = WHITE, thumbStyle = THUMB } = props;

  // The thumb forgets a drag under way when one of its properties changes.
  const latest = useRef(onSwiped);
  useLayoutEffect(() => {
    latest.current = onSwiped;
  });
  const onSwipeSuccess = useCallback(() => latest.current(), []);

  return (
    <SwipeButton
      title={title}
      // The library hands it on to its pressable, though its types don't say so.
      {...{ accessibilityLabel: title || 'Confirm' }}
      titleColor={WHITE}
      titleStyles={{ ...styles.title, ...props.titleStyle }}
      titleMaxFontScale={1}
      containerStyles={borderColor ? styles.borderedRail : styles.rail}
      railBackgroundColor={color}
      disabledRailBackgroundColor={color}
      railBorderColor={borderColor ?? 'transparent'}
      railFillBackgroundColor="transparent"
      railFillBorderColor="transparent"
      thumbIconBackgroundColor={thumbColor}
      disabledThumbIconBackgroundColor={thumbColor}
      thumbIconBorderColor={thumbBorderColor}
      disabledThumbIconBorderColor={thumbBorderColor}
      thumbIconComponent={Thumb}
      thumbIconStyles={thumbStyle}
      disabled={disabled}
      aria-disabled={disabled}
      swipeSuccessThreshold={threshold}
      shouldResetAfterSuccess
      resetAfterSuccessAnimDelay={resetDelay}
      screenReaderEnabled={screenReaderEnabled}
      onSwipeSuccess={onSwipeSuccess}
    />
  );
}
