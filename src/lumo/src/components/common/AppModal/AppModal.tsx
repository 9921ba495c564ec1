import { noop } from 'es-toolkit';
import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, Modal, Pressable } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { MotionView, useReducedMotion } from '@/platform/motion';

import { useThemedStyleSheet } from '../../../hooks';
import { MemoizedCustomToast } from '../Toast';
import { generateStyles, RISE } from './AppModal.styles';
import { ModalTurnsProvider } from './modalTurns';
import { useIsScreenInFront } from './useIsScreenInFront';
import { useModalTurn } from './useModalTurn';

/** What every sheet takes. */
export interface IBottomSheetProps {
  visible?: boolean;
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  children?: ReactNode;
}

export interface IAppModalProps extends IBottomSheetProps {
  /** Where the content stands; "free" content has the whole screen and finds its own place. */
  position?: 'bottom' | 'center' | 'free';
  backdropColor?: string;
  /** How it comes and goes. */
  animationType?: 'fade' | 'none';
}

/** The only place that opens a modal of the platform: over a dimmed screen, one after the other. */
export function AppModal({
  visible = false,
  position = 'bottom',
  backdropColor,
  animationType = 'fade',
  onBackButtonPress = noop,
  onBackdropPress = noop,
  children,
}: IAppModalProps) {
  // The launch screens stand above the provider.
  const topInset = use(SafeAreaInsetsContext)?.top;
  const styles = useThemedStyleSheet(generateStyles, { backdropColor, topInset });
  const isStill = useReducedMotion();
  // The platform draws a modal above all screens, also above one that has opened over its own.
  const isInFront = useIsScreenInFront();
  const { isShown, onGone } = useModalTurn(visible && isInFront);

  return (
    <Modal
      visible={isShown}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={() => onBackButtonPress()}
      onDismiss={onGone}
    >
      <ModalTurnsProvider>
        {/* Only what fills the screen can tell how much of it the keyboard covers. Android doesn't shrink such a modal. */}
        <KeyboardAvoidingView
          behavior="padding"
          testID="modal"
          style={[styles.screen, styles[position]]}
          onAccessibilityEscape={() => onBackButtonPress()}
        >
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID="backdrop"
            style={styles.backdrop}
            onPress={() => onBackdropPress()}
          />
          {position === 'free' ? (
            children
          ) : (
            // Taps beside what the content draws still reach the backdrop.
            <MotionView
              pointerEvents="box-none"
              style={styles.content}
              motion={position === 'bottom' && !isStill ? RISE : undefined}
            >
              {children}
            </MotionView>
          )}
          {/* Toasts of the app's own host would stay behind the modal. */}
          <MemoizedCustomToast />
        </KeyboardAvoidingView>
      </ModalTurnsProvider>
    </Modal>
  );
}
