import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import IconButton from '@/lumo/src/components/core/IconButton';
import { BackIcon } from '@/lumo/src/components/core/icons';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';

import { GO_BACK, useActionsWhileFocused } from '../../shell/useActions';

/** Around a state that is no conversation: the way back, and the content in the middle. */
export function StateFrame({ corner, children }: { corner?: ReactNode; children?: ReactNode }) {
  const styles = useThemedStyleSheet(generateStyles);
  const { genericActionHandler } = useActionsWhileFocused();
  return (
    <>
      <View style={styles.bar}>
        <IconButton accessibilityLabel="Back" onPress={() => genericActionHandler(GO_BACK)}>
          <BackIcon size={24} />
        </IconButton>
        {corner}
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: SIZE[7],
      paddingHorizontal: SIZE[0.75],
    },
    content: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: SIZE[2],
      paddingHorizontal: SIZE[3],
      paddingBottom: SIZE[7],
    },
  });
