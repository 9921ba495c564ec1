/*
 * Dims the screen except for a window over one element, and lets a press on that row move on to
 * the next. `useFocusWalk` decides which element is due; `Spotlight` places the window by the
 * measured top of the element's list and the size the element reported.
 */
import { useEffect, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import { MotionView } from '@/platform/motion';
import type { IFocusElement } from '@/stores/overlays';
import { scrollToItem } from '@/widgets/runtime';

import { FocusShimmer } from './FocusShimmer';
import { useFocusWalk } from './useFocusWalk';

/**
 * Used for an element without a mounted list, and for any other until its list has been measured.
 */
const TOP_WITHOUT_LIST = 64;
const DIM_IN = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 500 } as const;

/** Brings the element to the top of its list, and tells where on the screen that is. */
function useTopOf(element: IFocusElement): number {
  // The top is kept with the list it was measured on. A new element in another list thus doesn't
  // borrow the old position, while one in the same list keeps its place without a jump.
  const [measured, setMeasured] = useState<{ list: IFocusElement['elementRef']; top: number }>();
  useEffect(() => {
    const { elementRef: list, type, itemData } = element;
    if (type === 'list') scrollToItem(list.current, itemData.index);
    const view = list.current?.getNativeScrollRef() as HostInstance | null | undefined;
    view?.measure((_x, _y, _width, _height, _left, top) => setMeasured({ list, top }));
  }, [element]);
  return measured?.list === element.elementRef ? measured.top : TOP_WITHOUT_LIST;
}

function Spotlight({ element, onPress }: { element: IFocusElement; onPress: () => void }) {
  const styles = useThemedStyleSheet(generateStyles);
  const top = useTopOf(element);
  const { width } = element.itemData;
  // A tall element is cut to half the window: 5000 on a screen of 800 gives 400.
  const height = Math.min(element.itemData.height, useTheme().DIMENSION.window.height / 2);
  // The top strip has the measured height, the row that of the element, and the bottom strip takes
  // the rest. Equal side strips centre the window, and they belong to the pressable too.
  return (
    <View style={StyleSheet.absoluteFill}>
      <MotionView testID="focus-top" style={[styles.dim, { height: top }]} motion={DIM_IN} />
      <CustomPressable accessibilityLabel="Next" activeOpacity={1} style={styles.row} onPress={onPress}>
        <View style={[styles.dim, styles.fill]} />
        <View testID="focus-window" style={[styles.window, { width, height }]}>
          <FocusShimmer width={width} height={height} />
        </View>
        <View style={[styles.dim, styles.fill]} />
      </CustomPressable>
      <MotionView style={[styles.dim, styles.fill]} motion={DIM_IN} />
    </View>
  );
}

/** Leads through the widgets of a page, once: all is dimmed but one of them at a time. */
export function FocusOverlay() {
  // From one element to the next `Spotlight` stays mounted and keeps its state, including the last
  // measurement.
  const { element, moveOn } = useFocusWalk();
  return element ? <Spotlight element={element} onPress={moveOn} /> : null;
}

const generateStyles = ({ DLS: { COLOR } }: ITheme) =>
  StyleSheet.create({
    dim: { backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5) },
    fill: { flex: 1 },
    row: { flexDirection: 'row' },
    window: { overflow: 'hidden', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.05) },
  });
