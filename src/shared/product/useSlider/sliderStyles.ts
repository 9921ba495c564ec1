import { StyleSheet } from 'react-native';

import type { ITheme } from '@/lumo/src/theme';

interface ISliderLayout {
  isFullWidth?: boolean;
  length: number;
  slideWidth: number;
}

/** A slide's width includes the gap before its card, so that the row snaps by that width. */
export const getSliderStyles = ({ DLS: { SIZE } }: ITheme, { isFullWidth, length, slideWidth }: ISliderLayout) =>
  StyleSheet.create({
    container: { paddingBottom: length > 0 ? SIZE[2] : 0 },
    slideContainer: { width: slideWidth, paddingLeft: isFullWidth ? 0 : SIZE[2] },
    lastSlide: { marginRight: SIZE[1] },
  });
