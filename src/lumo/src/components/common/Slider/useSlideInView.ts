import { clamp } from 'es-toolkit';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface ISlideChange {
  currentIndex: number;
  previousIndex: number;
}

interface Row {
  /** From the beginning of a slide to that of the next one. */
  slideWidth: number;
  length: number;
  start?: number;
  onSlideChange?: (change: ISlideChange) => void;
}

/** A scroll handler that reports each slide once, as soon as it is the nearest. */
export function useSlideInView({ slideWidth, length, start = 0, onSlideChange }: Row) {
  const inView = useRef(start);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const currentIndex = clamp(Math.round(nativeEvent.contentOffset.x / slideWidth), 0, length - 1);
    const previousIndex = inView.current;
    if (currentIndex === previousIndex) return;
    inView.current = currentIndex;
    onSlideChange?.({ currentIndex, previousIndex });
  };
}
