/*
 * Shows a pile of cards, of which a swipe or `snapToNext` sends the front one to the back. The
 * state `front` decides which card is in front, and an effect animates the shared `position`
 * towards it. During a drag the gesture writes `position` directly. Each card works out its own
 * place from `position` and `side` through `placeInStack`.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { distinctKeys } from '@/utils/distinctKeys';

import { useTheme } from '../../../theme';
import { placeInStack } from './placeInStack';

export interface IStackCarouselHandle {
  /** Brings the next card to the front. */
  snapToNext: () => void;
}

export interface IStackCarouselProps<Item extends { id?: string | number }> {
  ref?: Ref<IStackCarouselHandle>;
  data: readonly Item[];
  renderItem: (card: { item: Item; index: number }) => ReactNode;
  carousel?: { carouselStyle?: { width?: number; height?: number } };
}

/** Points a second from which on even a short swipe counts. */
const FLICK = 500;

/** Cards on top of each other. A swipe to either side puts the front one behind the others. */
export function StackCarousel<Item extends { id?: string | number }>(props: IStackCarouselProps<Item>) {
  const { ref, data, renderItem, carousel } = props;
  const { DLS, DIMENSION } = useTheme();
  const count = data.length;
  const keys = distinctKeys(data);
  // A width of 0 from the caller is kept, as only a missing one falls back to the window.
  const width = carousel?.carouselStyle?.width ?? DIMENSION.window.width - (count > 3 ? DLS.SIZE[1] : 0);
  const height = carousel?.carouselStyle?.height ?? DLS.SIZE[34];

  // Counts on; the card in front is the remainder.
  const [front, setFront] = useState(0);
  // Holds fractions between two cards: 0.5 means that the front card is fully out at the side. As
  // `front` is not wrapped, the step from 3 to 4 in a stack of four runs forwards, not back
  // through the others.
  const position = useSharedValue(0);
  const side = useSharedValue(-1);
  // The updater form makes two calls before the next draw count as two steps.
  const bringNext = () => setFront((current) => current + 1);

  // Starts from wherever the finger left `position`, so a released card goes on from there without
  // a jump.
  useEffect(() => {
    position.set(withTiming(front));
  }, [front, position]);

  useImperativeHandle(ref, () => ({
    snapToNext() {
      // A step without a finger has no direction, so the card leaves to the left. The side must be
      // set before the animation begins.
      side.set(-1);
      bringNext();
    },
  }));

  const pan = usePanGesture({
    enabled: count > 1,
    // Other directions belong to the page around.
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    runOnJS: true,
    onUpdate({ translationX }) {
      side.set(Math.sign(translationX));
      // Half a step is the card's whole way out, so it keeps up with the finger. At a width of
      // 300, a drag of 150 adds 0.25, which `placeInStack` turns into a shift of 150. Longer drags
      // stop at 0.5, before the card would go behind the others.
      position.set(front + Math.min(Math.abs(translationX) / width, 1) / 2);
    },
    onDeactivate({ translationX, velocityX }) {
      // At a width of 300, more than 100 points or a fast swipe moves on. Otherwise `front` stays
      // the same and the effect would not run, so the card has to be sent back here.
      if (Math.abs(translationX) > width / 3 || Math.abs(velocityX) > FLICK) bringNext();
      else position.set(withTiming(front));
    },
  });

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={[styles.stack, { width, height }]}>
        {data.map((item, index) => (
          <Card key={keys[index]} {...{ index, position, side, count, width }} isInFront={index === front % count}>
            {renderItem({ item, index })}
          </Card>
        ))}
      </View>
    </GestureDetector>
  );
}

interface ICardProps {
  index: number;
  position: SharedValue<number>;
  /** The side to which the front card leaves: 1 or -1. */
  side: SharedValue<number>;
  count: number;
  width: number;
  /**
   * Follows the state and not the animated position, so presses go to the new front card as soon
   * as the step is decided.
   */
  isInFront: boolean;
  children?: ReactNode;
}

function Card({ index, position, side, count, width, isInFront, children }: ICardProps) {
  const place = useAnimatedStyle(() => {
    const { x, y, scale, opacity, zIndex } = placeInStack(index, position.get(), count, width);
    // `x` is never negative, so `side` alone picks left or right. The shifts stand before the
    // scale, which would otherwise shrink them too.
    return { opacity, zIndex, transform: [{ translateX: x * side.get() }, { translateY: y }, { scale }] };
  });
  return (
    <Animated.View style={[styles.card, place]} pointerEvents={isInFront ? 'auto' : 'none'}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stack: { justifyContent: 'center', alignItems: 'center' },
  card: { position: 'absolute' },
});
