import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView, KeyboardProvider } from 'react-native-keyboard-controller';

/**
 * Fills a chat's screen down to the keyboard, and moves with it frame by frame. It brings its own provider, so that the
 * library is loaded with the first chat and not with the launch.
 */
export const AboveKeyboard = ({ children }: { children?: ReactNode }) => (
  <KeyboardProvider preload={false}>
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  </KeyboardProvider>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
