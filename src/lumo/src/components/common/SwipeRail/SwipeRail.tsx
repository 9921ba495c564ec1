import { type ReactElement, useCallback, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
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
  return StyleSheet.create({ rail: { margin: 0, borderWidth: 0 }, title: { fontFamily, fontSize, lineHeight } });
}

function Arrow() {
  return (
    <View style={TURNED}>
      <Chevron width={17} height={15} strokeWidth={2} color={useTheme().DLS.COLOR.PRIMARY[500]} />
    </View>
  );
}

/** Confirms by a swipe, and returns to its start. With a screen reader it is a plain button. */
export function SwipeRail({ title, threshold = 50, color, Thumb = Arrow, onSwiped }: ISwipeRailProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { BLACK, WHITE } = useTheme().DLS.COLOR.NEUTRALS;

  // The thumb forgets a drag under way when one of its properties changes.
  const latest = useRef(onSwiped);
  useLayoutEffect(() => {
    latest.current = onSwiped;
  });
  const onSwipeSuccess = useCallback(() => latest.current(), []);

  return (
    <SwipeButton
      title={title}
      titleColor={WHITE}
      titleStyles={styles.title}
      titleMaxFontScale={1}
      containerStyles={styles.rail}
      railBackgroundColor={color ?? BLACK}
      railBorderColor="transparent"
      railFillBackgroundColor="transparent"
      railFillBorderColor="transparent"
      thumbIconBackgroundColor={WHITE}
      thumbIconBorderColor={WHITE}
      thumbIconComponent={Thumb}
      thumbIconStyles={THUMB}
      swipeSuccessThreshold={threshold}
      shouldResetAfterSuccess
      resetAfterSuccessAnimDelay={0}
      screenReaderEnabled={screenReaderEnabled}
      onSwipeSuccess={onSwipeSuccess}
    />
  );
}
