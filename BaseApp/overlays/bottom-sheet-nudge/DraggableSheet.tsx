/*
 * Shows its children in a modal sheet whose height follows a drag on the handle. One shared value,
 * `height`, drives everything: the opening animation and the drag write it, and the animated style
 * turns it into a real height and a downward shift. On release `restingHeight` picks the snap
 * point to settle at, or none, and then the sheet is dismissed.
 */
import { type ReactNode, use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import AppModal from '@/lumo/src/components/common/AppModal';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';
import type { BottomSheetNudgeData } from '@/stores/overlays/nudgeShape';

import { heightsOf, restingHeight } from './snapPoints';

interface Props {
  /** With another record the sheet goes back to its first snap point. */
  data: Pick<BottomSheetNudgeData, 'snapPoints' | 'backgroundColor'>;
  onDismiss: () => void;
  children: ReactNode;
}

function Sheet({ data, onDismiss, children }: Props) {
  const styles = useThemedStyleSheet(generateStyles);
  // Reading the context directly gives undefined without a provider, where `useSafeAreaInsets`
  // would throw.
  const paddingBottom = use(SafeAreaInsetsContext)?.bottom;
  const heights = heightsOf(data.snapPoints, useTheme().DIMENSION.window.height);
  // Needs at least one snap point. The first is where the sheet opens and needn't be the lowest.
  const [first, lowest, highest] = [heights[0]!, Math.min(...heights), Math.max(...heights)];

  // Starting from 0 puts the sheet wholly below the edge. With a lowest place of 400, a height of
  // 250 leaves it 400 tall and shifted down by 150.
  const height = useSharedValue(0);
  const grabbedAt = useSharedValue(0);
  // `data` is a dependency so that a new record reopens the sheet at its first place even when
  // that height is unchanged.
  useEffect(() => {
    height.set(withTiming(first));
  }, [data, first, height]);

  // The callbacks use plain functions such as `onDismiss`, so they run on the JS thread.
  const pan = usePanGesture({
    runOnJS: true,
    onBegin: () => grabbedAt.set(height.get()),
    // Dragging up gives a negative translation: grabbed at 400 and moved by -100, the sheet is 500
    // high. It stops at the highest place but has no lower limit, which lets it follow the finger
    // out of sight.
    onUpdate: ({ translationY }) => height.set(Math.min(grabbedAt.get() - translationY, highest)),
    onDeactivate({ translationY }) {
      const resting = restingHeight(heights, grabbedAt.get() - translationY);
      if (resting === undefined) onDismiss();
      else height.set(withTiming(resting));
    },
  });
  // Under its lowest resting place it slides away whole instead of shrinking.
  const place = useAnimatedStyle(() => ({
    height: Math.max(height.get(), lowest),
    transform: [{ translateY: Math.max(lowest - height.get(), 0) }],
  }));

  return (
    <Animated.View style={[styles.sheet, { paddingBottom }, place]}>
      <GestureDetector gesture={pan}>
        <View testID="nudge-handle" style={[styles.handleArea, { backgroundColor: data.backgroundColor }]}>
          <View style={styles.handle} />
        </View>
      </GestureDetector>
      {children}
    </Animated.View>
  );
}

/** A sheet that is dragged by its handle from one snap point to another, or out of sight. */
export function DraggableSheet(props: Props) {
  // The backdrop comes before the sheet and so lies under it: a press beside the sheet closes it,
  // one on the sheet doesn't reach the backdrop.
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <AppModal visible position="free" onBackButtonPress={props.onDismiss}>
      {/* The app's root of gestures doesn't reach into a modal. This one covers the modal's own backdrop. */}
      <GestureHandlerRootView style={styles.screen}>
        <CustomPressable accessibilityLabel="Close" style={StyleSheet.absoluteFill} onPress={() => props.onDismiss()} />
        <Sheet {...props} />
      </GestureHandlerRootView>
    </AppModal>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
    sheet: {
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[200],
    },
    handleArea: { alignItems: 'center', paddingVertical: SIZE[1.75] },
    handle: {
      width: SIZE[4],
      height: SIZE[0.5],
      borderRadius: BORDER_RADIUS[0.5],
      backgroundColor: COLOR.TEXT.SECONDARY_TEXT,
    },
  });
