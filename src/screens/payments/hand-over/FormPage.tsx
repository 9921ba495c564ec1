import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** A page with fields, which takes presses while the keyboard is up. */
export function FormPage({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      // A browser takes any scrolling for a drag, also its own to a field.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    content: { gap: SIZE[2], padding: SIZE[2] },
  });
