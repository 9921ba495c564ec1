/*
 * Wraps the fields of a form in a themed scroll view that puts the keyboard away when it is
 * dragged.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FormScroll } from '@/lumo/src/components/common/FormScroll';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** A page with fields. */
export function FormPage({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <FormScroll keyboardDismissMode="on-drag" style={styles.page} contentContainerStyle={styles.content}>
      {children}
    </FormScroll>
  );
}

/**
 * Gap and padding belong to the content container: they space the children and scroll with them,
 * while the page itself fills its parent.
 */
const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: COLOR.BACKGROUND[200] },
    content: { gap: SIZE[2], padding: SIZE[2] },
  });
