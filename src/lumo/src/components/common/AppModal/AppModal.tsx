import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

import { useThemedStyleSheet } from '../../../hooks';
import { MemoizedCustomToast } from '../Toast';
import { generateStyles, RISE } from './AppModal.styles';
import { ModalTurnsProvider } from './modalTurns';
import { useModalTurn } from './useModalTurn';

export interface IAppModalProps {
  visible?: boolean;
  /** Where the content stands. */
  position?: 'bottom' | 'center';
  onBackButtonPress?: () => void;
  onBackdropPress?: () => void;
  children?: ReactNode;
}

/** The only place that opens a modal of the platform: over a dimmed screen, one after the other. */
export function AppModal({
  visible = false,
  position = 'bottom',
  onBackButtonPress = noop,
  onBackdropPress = noop,
  children,
}: IAppModalProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const isStill = useReducedMotion();
  const { isShown, onGone } = useModalTurn(visible);

  return (
    <Modal
      visible={isShown}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={() => onBackButtonPress()}
      onDismiss={onGone}
    >
      <ModalTurnsProvider>
        <View testID="modal" style={[styles.screen, styles[position]]} onAccessibilityEscape={onBackButtonPress}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID="backdrop"
            style={StyleSheet.absoluteFill}
            onPress={() => onBackdropPress()}
          />
          <Animated.View style={[styles.content, position === 'bottom' && !isStill && RISE]}>{children}</Animated.View>
          {/* Toasts of the app's own host would stay behind the modal. */}
          <MemoizedCustomToast />
        </View>
      </ModalTurnsProvider>
    </Modal>
  );
}
