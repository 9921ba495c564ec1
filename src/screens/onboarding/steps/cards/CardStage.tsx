import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** Holds a step's card in the middle of the screen, and scrolls where that is too low for it. */
export function CardStage({ children }: { children: ReactNode }) {
  const styles = useThemedStyleSheet(getStyles);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.stage}>
      {children}
    </ScrollView>
  );
}

const getStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    // The room above is that of the flow's "Skip".
    stage: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: SIZE[2],
      paddingTop: SIZE[7],
      paddingBottom: SIZE[2],
    },
  });
