import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CornerBackButton } from '@/lumo/src/components/common/CornerBackButton';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

/** The skeleton of a page whose top bar comes with its record, and the way back meanwhile. */
export function PageLoading({ handleGoBack, children }: { handleGoBack: () => void; children: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  return (
    <View style={styles.page}>
      {children}
      <CornerBackButton onPress={handleGoBack} />
    </View>
  );
}

const generateStyles = ({ DLS: { COLOR, SIZE } }: ITheme) =>
  StyleSheet.create({ page: { flex: 1, paddingTop: SIZE[3], backgroundColor: COLOR.BACKGROUND[200] } });
