import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

/** Fills the screen down to the keyboard. */
export function ClearOfKeyboard({ children }: { children?: ReactNode }) {
  const area = useRef<ComponentRef<typeof View>>(null);
  // The keyboard's place is told from the top of the window, the view's own from below the top bar.
  const [top, setTop] = useState(0);
  return (
    <View ref={area} style={styles.fill} onLayout={() => area.current?.measureInWindow((_x, y) => setTop(y))}>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
