/*
 * Draws a centred dialog with the caller's content above two buttons. The dialog is visible for as
 * long as it is mounted, and neither button closes it: the owner has to stop rendering it in
 * `onCancel` or `onOk`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/platform/alert';

import { useTheme } from '../../../theme';
import AppModal from '../../common/AppModal';
import CustomPressable from '../../common/CustomPressable';
import { KitText, LINE, PAPER } from '../look';

export interface IModalInputProps {
  /**
   * Called without the press event, as is `onOk`. Left out, the button shows an alert instead.
   */
  onCancel?: () => void;
  onOk?: () => void;
  children?: ReactNode;
}

/** A dialog that stays until its opener takes it away. */
export function ModalInput({
  onCancel = () => showAlert('Cancel Pressed'),
  onOk = () => showAlert('Ok Pressed'),
  children,
}: IModalInputProps) {
  // The card is 40 narrower than the window, so a window of 360 gives a card of 320. The width
  // comes from the theme and follows it when it changes.
  const { width } = useTheme().DIMENSION.window;
  return (
    <AppModal visible position="center" backdropColor="#0004">
      <View style={[styles.card, { width: width - 40 }]}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.content}>
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <CustomPressable style={styles.button} onPress={() => onCancel()}>
            <KitText>CANCEL</KitText>
          </CustomPressable>
          <CustomPressable style={[styles.button, styles.second]} onPress={() => onOk()}>
            <KitText>OK</KitText>
          </CustomPressable>
        </View>
      </View>
    </AppModal>
  );
}

/**
 * `card` may shrink and `content` doesn't grow: short content keeps the dialog small, and long
 * content scrolls while the buttons stay in view.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, marginVertical: 20, backgroundColor: PAPER },
  content: { flexGrow: 0 },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: LINE },
  button: { flex: 1, alignItems: 'center', padding: 15 },
  second: { borderLeftWidth: 1, borderLeftColor: LINE },
});
