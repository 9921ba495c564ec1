import { memo, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { AccessibilityInfo, PanResponder, Platform, Pressable, StyleSheet, View } from 'react-native';

import { type IToast, mountToastHost } from '@/core/toast';
import { DropInView } from '@/platform/motion';

import { Toast } from './Toast';

const TIME_SHOWN = 4000;
const SWIPE = 10;

function CustomToast() {
  const [toast, setToast] = useState<IToast | null>(null);
  const unread = useRef<IToast | null>(null);
  const show = (next: IToast | null) => {
    unread.current = next;
    setToast(next);
  };

  // In a layout effect, so that a screen that opens with a toast finds the host.
  useLayoutEffect(
    () =>
      mountToastHost({
        show: (next) => show(next.text1 ? next : null),
        handOver() {
          const left = unread.current;
          show(null);
          return left;
        },
      }),
    [],
  );

  return (
    <View role="alert" aria-live="assertive" style={styles.host}>
      {toast && (
        <ShownToast
          toast={toast}
          hide={() => {
            show(null);
            toast.onHide?.();
          }}
        />
      )}
    </View>
  );
}

/** A toast goes after its time, or at a tap or a swipe. */
function ShownToast({ toast, hide }: { toast: IToast; hide: () => void }) {
  const { text1, type, visibilityTime = TIME_SHOWN } = toast;
  const hideInTime = useEffectEvent(hide);
  useEffect(() => {
    // The live region around it speaks on Android and in browsers only.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(toast.text1);
    const timer = setTimeout(() => hideInTime(), visibilityTime);
    return () => clearTimeout(timer);
  }, [toast, visibilityTime]);
  const swipeUp = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dy }) => dy < -SWIPE,
    onPanResponderGrant: hide,
  });

  return (
    <DropInView {...swipeUp.panHandlers}>
      <Pressable accessibilityRole="button" accessibilityHint="Hides this message" onPress={hide}>
        <Toast text1={text1} type={type} />
      </Pressable>
    </DropInView>
  );
}

/** Shows the toasts raised while it is the host mounted last: one for the app, one more in each modal. */
export const MemoizedCustomToast = memo(CustomToast);

const styles = StyleSheet.create({
  host: {
    position: 'absolute',
    top: 40,
    left: 0,
    right: 0,
    zIndex: 10,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
