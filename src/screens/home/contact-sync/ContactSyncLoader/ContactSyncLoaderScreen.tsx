import { StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { convertHexToRGBA } from '@/lumo/src/utils';
import type { IScreenProps } from '@/navigation/routeTable';

import { ContactSyncLoading } from './ContactSyncLoading';
import { useContactSyncLoaderScreen } from './useContactSyncLoaderScreen';

/** Lies over the screen that the sync was started from, for as long as it takes. */
export function ContactSyncLoaderScreen(props: IScreenProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { loader } = useContactSyncLoaderScreen(props);
  return (
    <View style={styles.screen}>
      <View style={styles.panel}>
        <ContactSyncLoading widgetData={{ loader }} />
      </View>
    </View>
  );
}

const generateStyles = ({ DLS: { BORDER_RADIUS, COLOR }, DIMENSION }: ITheme) =>
  StyleSheet.create({
    screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: convertHexToRGBA(COLOR.NEUTRALS.BLACK, 0.5) },
    panel: {
      width: '100%',
      maxHeight: DIMENSION.window.height * 0.8,
      borderTopLeftRadius: BORDER_RADIUS[2],
      borderTopRightRadius: BORDER_RADIUS[2],
      backgroundColor: COLOR.BACKGROUND[500],
    },
  });
