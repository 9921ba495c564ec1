/*
 * Lets one entry be picked by scrolling it into a window between two bands. As many spacers as the
 * window has rows around it stand before and after the entries, so an offset of index * rowHeight
 * brings that entry into the window. Scroll events go the other way: `indexOf` turns the offset
 * into an index, and `settle` keeps it in `inWindow` and reports it. `inWindow` decides which row
 * looks selected and what a screen reader says. Row height and start are fixed at the first
 * render, so another start needs a new `key`.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { type ComponentType, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';

import {
  DynamicallySelectedPickerListItem,
  type IPickerRowProps,
  type PickerItem,
} from './DynamicallySelectedPickerListItem';

/** Receives the entry in the window. */
export type IWheelReport = (position: { index: number }) => void;

export interface IDynamicallySelectedPickerProps {
  items?: readonly PickerItem[];
  height?: number;
  width?: number;
  /** How many rows show above and below the window. */
  transparentItemRows?: number;
  /**
   * Read at the first render; a later change doesn't turn the wheel.
   */
  initialSelectedIndex?: number;
  /** Another entry has come into the window. A browser sends none of the other four. */
  onScroll?: IWheelReport;
  onScrollBeginDrag?: IWheelReport;
  onScrollEndDrag?: IWheelReport;
  onMomentumScrollBegin?: IWheelReport;
  onMomentumScrollEnd?: IWheelReport;
  /**
   * Draws the spacers as well, so it has to cope with an empty label. Its rows must be `height`
   * tall, or offsets and entries no longer match.
   */
  renderItem?: ComponentType<IPickerRowProps>;
  /** Stands after the entry in the window: its unit. */
  selectedItemLabel?: string;
  selectedItemLabelStyles?: StyleProp<TextStyle>;
  selectedItemBorderColor?: string;
  /**
   * Without it the bands stay, with their borders around the window.
   */
  renderGradientOverlay?: boolean;
  topGradientColors?: LinearGradientProps['colors'];
  bottomGradientColors?: LinearGradientProps['colors'];
  allItemsColor?: string;
  fontFamily?: string;
  fontSize?: number;
  accessibilityLabel?: string;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Stands in when `items` is left out; an empty list stays empty.
 */
const NO_ITEMS: readonly PickerItem[] = [{ label: 'No items', value: 0 }];
/**
 * Can't be chosen, as `settle` looks an index up in `items`, which holds no spacers.
 */
const SPACER: PickerItem = { label: '', value: -1, fakeItem: true };
const white = (opacity: number) => `rgba( 255, 255, 255, ${opacity} )`;
/**
 * White thins from the outer edge towards the window, so that rows fade as they move away from it.
 * `FADING_OUT` is its mirror image for the lower band.
 */
const FADING_IN = [white(1), white(0.9), white(0.7), white(0.5)] as const;
const FADING_OUT = [white(0.5), white(0.7), white(0.9), white(1)] as const;
/**
 * Screen readers send these names when the customer adjusts a slider.
 */
const SPOKEN_TURNS = [{ name: 'increment' }, { name: 'decrement' }];

function rowHeightOf(height: number, rowsAround: number): number {
  // Shares the height among the window and the rows on both sides: 300 with 3 around is 300 / 7,
  // about 42.86. Android keeps that, and other platforms round it up to 43.
  const exact = height / (2 * rowsAround + 1);
  return Platform.OS === 'android' ? exact : Math.ceil(exact);
}

/** A wheel: a column that snaps to its rows, of which the middle one is chosen. */
export function DynamicallySelectedPicker({
  items = NO_ITEMS,
  height = 300,
  width = 300,
  transparentItemRows = 3,
  initialSelectedIndex = 0,
  onScroll,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollBegin,
  onMomentumScrollEnd,
  renderItem,
  selectedItemLabel = '',
  selectedItemLabelStyles,
  selectedItemBorderColor = '#cecece',
  renderGradientOverlay = true,
  topGradientColors = FADING_IN,
  bottomGradientColors = FADING_OUT,
  allItemsColor = '#000',
  fontFamily = 'Arial',
  fontSize,
  accessibilityLabel,
}: IDynamicallySelectedPickerProps) {
  const column = useRef<ScrollViewInstance>(null);
  const [rowHeight] = useState(() => rowHeightOf(height, transparentItemRows));
  // Stays the same object on every render, so that the scroll view isn't given a new offset that
  // would take it back to the start.
  const [startOffset] = useState({ x: 0, y: initialSelectedIndex * rowHeight });
  const [inWindow, setInWindow] = useState(initialSelectedIndex);
  const Row = renderItem ?? DynamicallySelectedPickerListItem;
  const spacers = Array.from({ length: transparentItemRows }, () => SPACER);
  // Each band covers exactly the rows on its side and leaves one row free between them.
  const bandHeight = transparentItemRows * rowHeight;

  // Takes the nearest row: with rows of 44, an offset of 722 is 16.4 and gives 16. Adding 0 turns
  // the -0 that rounding gives just above the top into a plain 0.
  const indexOf = (event: ScrollEvent) => Math.round(event.nativeEvent.contentOffset.y / rowHeight) + 0;
  // Also runs at each layout, which puts the column back on the entry in the window.
  const turnTo = (index: number) => column.current?.scrollTo({ y: index * rowHeight, animated: false });

  // An index without an entry, as when the column bounces past its end, is dropped. An event that
  // the caller has no handler for leaves `inWindow` as it is.
  function settle(index: number, report?: IWheelReport) {
    if (!report || !items[index]) return;
    setInWindow(index);
    report({ index });
  }

  function turnBySpokenAction(actionName: string) {
    // Whatever isn't "increment" goes one entry back. At either end there is no entry to go to,
    // and the wheel stays. This just scrolls: the scroll event that follows updates `inWindow` and
    // reports the entry.
    const index = inWindow + (actionName === 'increment' ? 1 : -1);
    if (items[index]) turnTo(index);
  }

  return (
    <View
      accessible
      role="slider"
      aria-label={accessibilityLabel}
      aria-valuetext={items[inWindow]?.label}
      accessibilityActions={SPOKEN_TURNS}
      onAccessibilityAction={({ nativeEvent }) => turnBySpokenAction(nativeEvent.actionName)}
      style={{ height, width }}
    >
      <ScrollView
        ref={column}
        testID="wheelColumn"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentOffset={startOffset}
        snapToInterval={rowHeight}
        // A browser knows no interval; its pages are the column's children.
        pagingEnabled={Platform.OS === 'web'}
        scrollEventThrottle={20}
        onLayout={() => turnTo(inWindow)}
        onScroll={(event) => indexOf(event) !== inWindow && settle(indexOf(event), onScroll)}
        onScrollBeginDrag={(event) => settle(indexOf(event), onScrollBeginDrag)}
        onScrollEndDrag={(event) => settle(indexOf(event), onScrollEndDrag)}
        onMomentumScrollBegin={(event) => settle(indexOf(event), onMomentumScrollBegin)}
        onMomentumScrollEnd={(event) => settle(indexOf(event), onMomentumScrollEnd)}
      >
        {[...spacers, ...items, ...spacers].map((item, position) => (
          <Row
            key={position}
            item={item}
            fakeItem={!!item.fakeItem}
            isSelected={position === inWindow + transparentItemRows}
            height={rowHeight}
            allItemsColor={allItemsColor}
            fontSize={fontSize ?? rowHeight / 2}
            fontFamily={fontFamily}
            selectedItemLabel={selectedItemLabel}
            selectedItemLabelStyles={selectedItemLabelStyles}
          />
        ))}
      </ScrollView>
      <View style={[styles.band, styles.above, { height: bandHeight, borderColor: selectedItemBorderColor }]}>
        {renderGradientOverlay && <LinearGradient colors={topGradientColors} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={[styles.band, styles.below, { height: bandHeight, borderColor: selectedItemBorderColor }]}>
        {renderGradientOverlay && <LinearGradient colors={bottomGradientColors} style={StyleSheet.absoluteFill} />}
      </View>
    </View>
  );
}

/**
 * The bands lie over the column, so they let touches through; otherwise a drag that starts on them
 * wouldn't turn the wheel. Their inner borders are the lines above and below the window.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  above: { top: 0, borderBottomWidth: 1 },
  below: { bottom: 0, borderTopWidth: 1 },
});
